/*
 * Holds the texts for eight books from Genesis to Jonah, as nested objects that go from book to
 * chapter to verse title. bible.ts puts these books in front of those in newTestament and flattens
 * both into one list of chapters with numbered verses. Chapter names have to be unique across both
 * objects, because chapterNamed returns the first match and would never reach a second one. That
 * is why each key repeats the name of its book, as in 'Ruth 1'. The texts are set into HTML
 * without any change, so characters such as an ampersand or an angle bracket would be read as
 * markup.
 */
import type { Book } from './bible.ts';

/**
 * Being first, these books fix the ids of all that follow. Ruth is book 3, so 'Ruth 2' is chapter
 * 302 and its third verse, 'Good morning', is 30203. A book inserted before Ruth would move every
 * later one, and Luke from 9 to 10. Names like '1 Samuel' keep their written place, but a key that
 * is only a whole number would jump to the front, as JavaScript orders such keys first. Each level
 * has two digits: the 101st verse of a chapter would get the id of the next chapter's first verse.
 */
export const oldTestament: Record<string, Book> = {
  Genesis: {
    'Genesis 1': {
      'Before anything':
        'Before there was anything at all, there was God. The earth had no shape and no life, only deep water in the dark, and his Spirit moved above it.',
      'The first word':
        'Then God spoke, and what he said was light. He saw how good it was, and he gave it a time of its own. So there was an evening, and a morning: the first day.',
      'Room to breathe':
        'On the second day he lifted some of the water high and left the rest below. Between the two he made a wide open space, and called it sky.',
      'Land and sea':
        'On the third day the water drew together and dry ground came up. God named the land and he named the sea, and he liked them both.',
      'The first garden':
        'The land was still bare, so he told it to grow. Up came grass and grain and trees with heavy fruit, and in every fruit lay the seeds of the next tree.',
      'Lamps in the sky':
        'On the fourth day he set a great light over the day and a gentle one over the night, with stars all around. Since then people have counted their days, their seasons and their years by them.',
      'Wings and fins':
        'On the fifth day the sea began to swarm and the air to sing. God blessed the fish and the birds and told them to fill the place.',
      'Paws and hooves':
        'On the sixth day came the animals of the land: those that graze, those that hunt and those that crawl under stones. No two kinds were alike, and all were good.',
      'Like him':
        'Last of all God said, “Let us make people, and let them be like us.” He made them, men and women, and in each of them there is something that resembles him.',
      'A gift and a task':
        'He blessed them and put the whole earth into their hands: its plants to eat, its animals to care for. It was a present, and it was work.',
      'Very good':
        'In the evening God looked at everything that he had made, all of it together. He had called each part good. Now he called it very good.',
      'The seventh day':
        'Then the work was finished, and God rested. He blessed the seventh day and kept it apart, so that rest has been holy ever since.',
    },
    'Genesis 37': {
      'A coat for one':
        'Jacob had twelve sons, and he loved Joseph best, the child of his old age. He gave him a splendid coat. Eleven brothers saw it every day, and had no kind word left for him.',
      'Eleven sheaves':
        'Joseph was seventeen, and he had a dream. “We were tying grain into sheaves,” he told his brothers. “Mine stood up straight, and yours bowed to it.” They liked him even less.',
      'Sun, moon and stars':
        'He dreamed again. This time the sun, the moon and eleven stars bowed to him. Even his father scolded him for that one, but he did not forget it.',
      'An errand':
        'One day the brothers were far away with the sheep. “Go and see how they are,” said Jacob. Joseph went, and when he did not find them he asked a stranger, and walked on.',
      'Here comes the dreamer':
        'They knew him from a long way off. “Here comes the dreamer,” they said. “Let us kill him, and see what becomes of his dreams.”',
      'The eldest':
        'Reuben, the eldest, would not have it. “No blood,” he said. “Put him into that dry well.” He meant to come back in secret and bring the boy home.',
      'Down in the well':
        'So they pulled the coat from Joseph’s shoulders and let him down into the well. Then they sat beside it and had their meal.',
      'Twenty pieces of silver':
        'Traders came by with camels, on their way to Egypt. “Why kill our own brother, when we can sell him?” said Judah. They got twenty pieces of silver.',
      'An empty well':
        'Reuben had not been there. When he came back and looked into the well, nobody was in it. He tore his clothes. “The boy is gone,” he cried, “and where shall I go?”',
      'What the coat said':
        'They dipped the coat in the blood of a goat and sent it to their father. “We found this,” they said. “Is it your son’s?” They let the coat do the lying.',
      'A father’s grief':
        'Jacob knew it at once, and believed the worst. All his children came to comfort him, and he let none of them. He wept for Joseph for a long time.',
      'Meanwhile, in Egypt':
        'But Joseph was alive. In Egypt he was sold to Potiphar, the captain of the king’s guard. It looked like the end of the story, and it was the beginning.',
    },
  },
  Exodus: {
    'Exodus 14': {
      'A camp by the sea':
        'The people of Israel had left Egypt, and slavery, behind them. Moses led them to the shore of the sea, and there they put up their tents.',
      'The king changes his mind':
        'In Egypt the king looked at the work that nobody was doing. “Why did we let them go?” he said. He had six hundred of his best chariots made ready, and all the others, and went after them.',
      'Dust on the horizon':
        'The people looked up and saw the army coming. In front of them was the sea. They cried out in fear.',
      'Were there no graves in Egypt?':
        '“Were there no graves in Egypt?” they shouted at Moses. “Did you have to bring us here to die? We told you to leave us alone!”',
      'Be still':
        '“Do not be afraid,” said Moses. “Stand still and see how God will help you today. He will fight for you, and you need only be quiet.”',
      'Walk on':
        'And God said to Moses, “Tell them to walk on. Stretch out your hand over the sea, and it will open.”',
      'The pillar of cloud':
        'A pillar of cloud had gone ahead of them all the way. Now it moved behind them and stood between them and the army. On one side it was dark, on the other it gave light, and all night neither came near the other.',
      'The east wind':
        'Moses stretched out his hand over the sea. The whole night a strong east wind blew and drove the water back, until there was dry ground.',
      'Between two walls':
        'Then they walked in, with their children and their sheep, and the water stood like a wall on their right and on their left.',
      'Stuck wheels':
        'The chariots came after them. Towards morning their wheels stuck fast, and they could hardly move. “Turn back!” cried the soldiers. “God is fighting for them!”',
      'The sea comes home':
        'When the last of the people was across, Moses stretched out his hand once more. At daybreak the sea came back to its place and covered the army.',
      'The other shore':
        'So God saved them that day. They stood on the other shore, free, and they trusted him, and Moses too.',
    },
  },
  Ruth: {
    'Ruth 1': {
      'No bread in Bethlehem':
        'In a hungry year a family left Bethlehem: Elimelech, his wife Naomi and their two sons. They crossed into Moab, where there was bread, and meant to stay for a while.',
      'Three graves':
        'Elimelech died there. The sons married women of Moab, Orpah and Ruth. Some ten years later both sons died too, and three widows were left at one table.',
      'Good news from home':
        'Then Naomi heard that God had remembered his people and that the fields at home were full again. She packed what she had, and her sons’ wives set out with her.',
      'Go back':
        'On the road she stopped. “Go back to your mothers,” she told them. “You have been good to my sons and to me. May God be as good to you, and give each of you a home.”',
      'Nothing left to give':
        'They wept and would not go. “I am too old to begin again,” said Naomi. “I have no more sons for you. Life has been bitter to me, and it need not be so to you.”',
      'One kiss':
        'They wept again, all three. Then Orpah kissed Naomi and turned back. Ruth held on to her and stayed.',
      'Where you go':
        '“Do not ask me to leave you,” said Ruth. “I am coming with you, wherever that is, and I will sleep where you sleep. Your people will be my people, and your God will be mine.”',
      'To the end':
        '“Where you are buried, I will be buried too,” she said. “Nothing but death will part us.” Naomi saw that she meant it, and argued no more.',
      'Two women on the road':
        'So the two of them walked on together, down from the hills, through the valley and up again, until they saw the houses of Bethlehem.',
      'Can this be Naomi?':
        'The whole town was on its feet. “Can this be Naomi?” the women asked. She had gone away with a husband and two sons.',
      'Call me Bitter':
        '“Do not call me Naomi,” she said, for that name means pleasant. “Call me Mara, the bitter one. I went away full, and God has brought me home empty.”',
      'Barley time':
        'But she had not come home quite empty. Ruth stood beside her. And they had arrived on the very days when the barley harvest began.',
    },
    'Ruth 2': {
      'What others leave':
        'Poor people were allowed to gather what the harvesters left behind. “Let me go and do that,” said Ruth. “Somebody will be kind.” And Naomi said, “Go, my daughter.”',
      'The right field':
        'She began in the first field she came to, behind the workers. She did not know that it belonged to Boaz, who was of Elimelech’s family.',
      'Good morning':
        'Just then Boaz came from the town. “The Lord be with you,” he called to his harvesters, and they called back, “The Lord bless you!”',
      'Who is she?':
        '“Who is that young woman?” he asked. “She came with Naomi from Moab,” said the foreman. “She asked before she began, and she has hardly sat down since.”',
      'Stay here':
        'Boaz went over to her. “Stay in my field,” he said. “Nobody will trouble you, I have told them so. And when you are thirsty, drink from our jars.”',
      'Why me?':
        'Ruth bowed to the ground. “Why are you so kind to me?” she asked. “I am a stranger here.”',
      'He had heard':
        '“I have heard what you did for Naomi,” said Boaz. “You left your parents and your country for her. May God repay you. You have come to shelter under his wings.”',
      'A place at the table':
        'At noon he called her over to eat with them. There was bread to dip, and he passed her roasted grain himself, so much that she could not finish it.',
      'On purpose':
        'When she had gone back to work, he spoke quietly to his men. “Pull out some stalks and drop them for her,” he said, “and nobody is to say a word about it.”',
      'A full basket':
        'She gathered until evening. When she had beaten out the barley, it filled a great basket. She carried it home, and what she had saved from lunch as well.',
      'Naomi smiles':
        'Naomi stared. “Where have you been today? Bless the man who noticed you!” And when she heard his name, she said, “He is family. He is one of those who may look after us.”',
      'All through the harvest':
        'So Ruth kept close to the women of Boaz until the barley was in, and then the wheat. And every evening she went home to Naomi.',
    },
  },
  '1 Samuel': {
    '1 Samuel 17': {
      'Two hills':
        'The Philistines had their camp on one hill, and King Saul’s men had theirs on another. Between them lay a valley, and nobody wanted to be the first to go down.',
      'The giant':
        'Then a man came out who was taller than any of them had ever seen: Goliath, from the town of Gath. His armour was bronze, and the shaft of his spear was like a beam.',
      'Send me one man':
        '“Why should we all fight?” he called across. “Send me one man! If he wins, we will be your slaves. If I win, you will be ours.” Morning and evening he said it, for forty days.',
      'Bread and cheese':
        'David was the youngest of eight, and kept his father’s sheep. Three of his brothers were with the army. “Take them some roasted grain and bread,” said his father, “and these cheeses for their captain.”',
      'What David heard':
        'He was just greeting his brothers when Goliath came out again. Everybody drew back. “Who does he think he is,” asked David, “to mock the army of the living God?”',
      'Go back to your sheep':
        'His eldest brother was angry. “Why are you here? Who is minding your few sheep?” “What have I done now?” said David. “I only asked.” And he went on asking.',
      'The lion and the bear':
        'They took him to the king. “I will fight him,” said David. “When a lion or a bear took a lamb, I went after it and got the lamb back. God saved me from them, and he will save me from this man.”',
      'The wrong armour':
        'Saul put his own armour on him, and a bronze helmet. David tried to walk. “I cannot go in this,” he said, “I am not used to it.” And he took it all off.',
      'Five smooth stones':
        'He took his stick, chose five smooth stones from the stream and put them into his shepherd’s bag. With his sling in his hand he went down.',
      'Am I a dog?':
        'Goliath looked him over and saw a boy. “Am I a dog, that you come at me with sticks?” he roared.',
      'In the name of God':
        '“You come with a sword and a spear,” said David, “and I come in the name of God. Today everybody here will learn that he does not need swords to save.”',
      'One stone':
        'The giant came closer, and David ran towards him. He put his hand into the bag, took a stone and slung it. It struck Goliath on the forehead, and he fell face down.',
      'The valley is open':
        'When the Philistines saw that their champion was dead, they ran. And the shepherd, who had no sword of his own, had won the day.',
    },
  },
  '1 Kings': {
    '1 Kings 3': {
      'A young king':
        'When Solomon became king of Israel he was still young. He loved God, and he went up to Gibeon to bring him an offering.',
      'Ask for anything':
        'That night God came to him in a dream. “What shall I give you?” he said. “Ask.”',
      'I am like a child':
        '“You were so good to my father David,” said Solomon, “and now you have made me king. But I am like a child. I do not know how to begin, and your people are too many to count.”',
      'What he asked for':
        '“Give me a heart that listens,” he said, “so that I can tell right from wrong. How else could anybody lead so great a people?”',
      'What he got':
        'God was pleased. “You did not ask for a long life, or riches, or the end of your enemies,” he said. “You shall have a wise heart. And I will give you what you did not ask for as well.”',
      Awake:
        'Solomon woke up, and it had been a dream. But he went home to Jerusalem, thanked God and gave a feast for everybody at court.',
      'Two mothers':
        'Soon afterwards two women came before him. They lived in one house, and each had borne a son, three days apart. “Hers died in the night,” said the first. “While I slept she took mine, and laid the dead child beside me.”',
      'Mine, not yours':
        '“No,” said the other, “the living one is mine, and the dead one is yours.” “The dead one is yours,” said the first, “and the living one is mine.” So it went on, and nobody else had been there.',
      'Bring me a sword':
        'The king listened to both of them. Then he said, “Bring me a sword.” And when it was brought: “Cut the child in two, and give each of them a half.”',
      'Give it to her':
        '“Oh no, my lord!” cried the mother of the living child, for her heart burned for him. “Give him to her! Only do not hurt him!” The other said, “Neither of us shall have him. Cut.”',
      'She is his mother':
        '“Do not touch the child,” said the king. “Give him to the first woman. She is his mother.”',
      'A gift from God':
        'All Israel heard what the king had decided. They saw that his wisdom came from God, and that he would be just.',
    },
  },
  Esther: {
    'Esther 4': {
      Sackcloth:
        'When Mordecai heard of the king’s order he tore his clothes, put on sackcloth and went through the city weeping aloud. On one day, in every province, all his people were to be killed.',
      'Outside the gate':
        'He came as far as the gate of the palace, and no further, for nobody could enter in sackcloth. All over the kingdom the Jews fasted and wept as he did.',
      'The queen hears':
        'Esther, the queen, was his cousin, and he had brought her up. Nobody at court knew that she was a Jew. When her maids told her how he looked, she was frightened and sent him clothes. He would not take them.',
      'What is wrong?':
        'So she called Hathach, one of her servants. “Go and ask him,” she said, “what is wrong, and why.”',
      'The order':
        'Mordecai told him everything: what Haman had planned, and how much silver he had promised the king for it. He sent Esther a copy of the order. “She must go to the king,” he said, “and beg for her people.”',
      'The golden sceptre':
        'Esther sent word back. “Everybody knows the law. Whoever goes to the king without being called must die, unless he holds out his golden sceptre. And he has not called me for thirty days.”',
      'You too':
        '“Do not think that you alone will be safe because you live in the palace,” Mordecai answered. “If you are silent now, help will come from somewhere else. But you and your family will be lost.”',
      'Perhaps for this':
        '“And who knows?” he added. “Perhaps it was for a time like this that you became queen.”',
      'Three days':
        'Then Esther sent her answer. “Bring all the Jews in the city together, and fast for me. Do not eat or drink for three days and three nights. My maids and I will do the same.”',
      'I will go':
        '“Then I will go to the king, though it is against the law. And if I must die, I must die.” And Mordecai went and did all that she had asked.',
    },
  },
  Daniel: {
    'Daniel 6': {
      'The best of them':
        'King Darius had a hundred and twenty governors, and three ministers above them. Daniel was one of the three, and so good at it that the king wanted to put him over the whole kingdom.',
      'Nothing to find':
        'The others could not bear it. They went through his work to find a mistake or a bribe, and there was none. “We shall have to catch him at his prayers,” they said.',
      'A flattering law':
        'They went to the king. “For thirty days,” they proposed, “nobody shall ask anything of any god or man, only of you. Whoever does goes to the lions.” Darius felt honoured and signed.',
      'The open window':
        'Daniel heard of it and went home. Upstairs was a window that looked towards Jerusalem. There he knelt and thanked God, three times a day, as he had always done.',
      Caught:
        'The men were waiting for just that. They ran to the king. “Did you not sign a law? Daniel pays no attention to it, nor to you.”',
      'Until sunset':
        'Then the king understood what he had signed. He was fond of Daniel, and until the sun went down he looked for a way out. But a law of that kingdom could not be changed, not even by him.',
      'The stone':
        'So Daniel was brought to the lions. “May your God save you,” said the king, “since you never leave him.” A stone was laid over the opening, and sealed.',
      'A long night':
        'In the palace nobody played music that evening. The king sent his supper away, lay down and did not sleep.',
      'At first light':
        'At dawn he ran to the den. His voice shook. “Daniel,” he called, “was your God able to save you?”',
      'A voice from below':
        '“Good morning, my king,” said Daniel. “My God sent his angel, and the lions kept their mouths shut. I have done no wrong, to him or to you.”',
      'Not a scratch':
        'The king was beside himself with joy. They pulled Daniel up, and there was not a scratch on him, because he had trusted his God. His accusers met the end that they had planned for him.',
      'A letter to everyone':
        'Then Darius wrote to all the peoples on earth: “Peace to you! Honour the God of Daniel. He lives, he rescues, and his kingdom has no end.”',
    },
  },
  Jonah: {
    'Jonah 1': {
      'Go to Nineveh':
        'God said to Jonah, “Get up and go to Nineveh, the great city. Tell them that I have seen the harm they do.”',
      'The other way':
        'Jonah got up, and went the other way. In the harbour of Joppa he found a ship for Tarshish, as far from Nineveh as ships could go. He paid and went on board.',
      'The storm':
        'But God sent a great wind over the sea. The ship groaned as if it would break. The sailors prayed, each to his own god, and threw the cargo over the side.',
      'Fast asleep':
        'Jonah lay below deck and slept. “How can you sleep?” cried the captain. “Get up and pray! Perhaps your God will think of us.”',
      'Who are you?':
        'They drew lots to learn who had brought this on them, and the lot fell on Jonah. “Who are you?” they asked. “What have you done?”',
      'The truth':
        '“I am a Hebrew,” he said. “I belong to the Lord, who made the sea and the land, and I am running away from him.” That frightened them more than the waves.',
      'Throw me in':
        '“What shall we do with you?” they shouted over the wind. “Throw me into the sea,” said Jonah, “and it will be calm. This storm is because of me.”',
      'Good men':
        'They did not want to. They rowed for the land with all their strength, but the sea only grew wilder. Then they begged God to forgive them, and threw him in.',
      Calm: 'At once the sea was still. The sailors stood there in the silence, and from that day they honoured Jonah’s God.',
      'The great fish':
        'God had not let go of Jonah. He sent a great fish that swallowed him, and for three days and three nights Jonah was inside it.',
    },
    'Jonah 2 to 4': {
      'A prayer from the deep':
        'There, in the dark, he prayed. “I was sinking,” he said, “with weeds around my head, and you heard me. You brought me up alive. What I have promised, I will do.”',
      'Dry land':
        'Then God spoke to the fish, and it put Jonah out on the beach. He was wet, and he was ready to listen.',
      'Once more':
        'God spoke to Jonah a second time, and he said the same as before: “Get up and go to Nineveh.” This time Jonah went.',
      'Forty days':
        'The city was so large that it took three days to see it all. Jonah walked into it for a day and called, “Forty more days, and Nineveh will be no more!”',
      'They listened':
        'And the people believed it. Rich and poor, they stopped eating and put on rough cloth to show that they were sorry.',
      'The king in the ashes':
        'When the king heard of it, he got up from his throne, took off his robe and sat down in the ashes. “Let everybody turn from the wrong they do,” he ordered. “Who knows? God may yet be kind.”',
      'God was kind': 'God saw that they meant it, and he was kind. Nothing happened to the city.',
      'An angry prophet':
        'Jonah was furious. “I knew it!” he said. “That is why I ran away. I knew that you are gentle and patient, and that you would forgive them. I would rather be dead.”',
      'A question':
        '“Is it right for you to be angry?” asked God. Jonah gave no answer. He went out of the city, built himself a hut and sat down to see what would happen.',
      'Some shade':
        'The sun was hot. So God let a plant grow up over Jonah, with wide leaves, and for the first time in days Jonah was happy.',
      'The worm':
        'Early next morning a worm gnawed at the plant, and it withered. A burning wind came up, and the sun beat down on Jonah’s head until he was faint.',
      'The same question':
        '“Is it right for you to be angry about a plant?” asked God. “It is,” said Jonah. “I am angry enough to die.”',
      'The last word':
        '“You are sorry for a plant,” said God. “You did not sow it, and it lived for a day. Shall I not be sorry for Nineveh? More than a hundred and twenty thousand people live there who do not know right from left, and all those animals.”',
    },
  },
};
