/*
 * Holds the texts for Luke, John and Acts as plain data in three levels: book, chapter, and verse
 * title with its text. Nothing is computed here, but bible.ts spreads this object behind
 * oldTestament and makes ids from the positions of the keys, so the order of the entries is part
 * of the data. It also wraps each text in a paragraph tag and hands it on as the description of a
 * verse. The import brings in a type only and is gone at run time. This matters because bible.ts
 * imports this module for its values, and a real import back would make a circle.
 */
import type { Book } from './bible.ts';

/**
 * The eight books of oldTestament come first, so Luke is book 9, John 10 and Acts 11. A chapter's
 * id is the book times 100 plus its place: 'Luke 10' is the second chapter of Luke and gets 902. A
 * verse adds two more digits in the same way, so 'The priest', the fifth there, is 90205. A
 * chapter put in front of 'Luke 10' would turn these into 903 and 90305. New entries at the end of
 * a chapter, of a book or of the whole list leave the existing ids alone within this scheme.
 */
export const newTestament: Record<string, Book> = {
  Luke: {
    'Luke 2': {
      'Everybody is counted':
        'In those days the emperor Augustus wanted to know how many people he ruled. So everybody had to go to the town of their family and be written down.',
      'To Bethlehem':
        'Joseph belonged to the family of David. He went from Nazareth up to Bethlehem, David’s town, and Mary, who was to be his wife, went with him. She was expecting a child.',
      'In a manger':
        'While they were there, her time came. She bore a son, her first, wrapped him up warmly and laid him in a manger, because there was no other room for them.',
      'Night watch':
        'In the fields nearby some shepherds were awake, looking after their sheep. Suddenly an angel stood before them, and there was light everywhere. They were terrified.',
      'Good news':
        '“Do not be afraid,” said the angel. “I bring you good news, and it is for everybody. Tonight, in David’s town, your Saviour was born. You will find a baby in a manger. That is the sign.”',
      'The sky sings':
        'And all at once the sky was full of angels. “Glory to God in heaven,” they sang, “and peace on earth to the people he loves!”',
      'Let us go and see':
        'When it was dark again the shepherds looked at each other. “Let us go and see,” they said. They hurried, and found Mary and Joseph, and the baby in the manger.',
      'What Mary kept':
        'They told everybody what they had heard, and everybody wondered at it. Mary kept it all in her heart, and thought about it for a long time.',
      'His name':
        'After eight days the boy was given his name: Jesus. The angel had said it to Mary before anybody knew of him.',
      'Two doves':
        'Later they brought him to the temple in Jerusalem, to give thanks for him. They brought the offering of people with little money: a pair of doves.',
      Simeon:
        'In the city lived Simeon, an old man. He had been promised that he would see the Saviour before he died. That day he came to the temple, took the child in his arms and thanked God.',
      'Now I can go':
        '“Now I can go in peace,” he said. “I have seen him with my own eyes: a light for all peoples.” His mother and Joseph could only wonder.',
      Anna: 'Anna was there too. She was eighty-four, and hardly ever left the temple. She came up to them, thanked God, and told everybody who was waiting for better days about the child.',
      'Home to Nazareth':
        'Then they went home to Nazareth. The boy grew and became strong and wise, and God was with him.',
    },
    'Luke 10': {
      'A test':
        'A man who knew the law well stood up to test Jesus. “Teacher,” he said, “what must I do to have life that never ends?”',
      'You know it already':
        '“What does the law say?” asked Jesus. The man knew it by heart. “Love God with all that you are, and love your neighbour as you love yourself.” “That is it,” said Jesus. “Do that.”',
      'But who is that?':
        'The man wanted to have the last word. “And who is my neighbour?” he asked. So Jesus told a story.',
      'The road to Jericho':
        'A man was going down from Jerusalem to Jericho. Robbers fell on him. They took everything, even his clothes, beat him and left him half dead.',
      'The priest':
        'By chance a priest came along that road. He saw the man lying there, and went by on the other side.',
      'The Levite':
        'Then came a Levite, who served in the temple. He too came to the place, saw him, and went by on the other side.',
      'The stranger':
        'Then came a Samaritan. His people and the people of Jerusalem did not speak to each other. But when he saw the man, his heart went out to him.',
      'Oil and wine':
        'He knelt beside him, cleaned his wounds with wine, soothed them with oil and bandaged them.',
      'The inn':
        'He lifted him onto his own animal, walked beside it to an inn, and looked after him that night.',
      'Two silver coins':
        'In the morning he gave the innkeeper two silver coins. “Take care of him,” he said. “If it costs more, I will pay you on my way back.”',
      'Which of the three?':
        '“Now,” said Jesus, “which of the three was a neighbour to the man on the road?” “The one who was kind to him,” said the other.',
      'Your turn': '“Then go,” said Jesus, “and do as he did.”',
    },
    'Luke 15': {
      'Two sons':
        'A man had two sons. “Father,” said the younger one, “give me now what will be mine one day.” So the father divided between them all he had.',
      'Far away':
        'A few days later the son packed everything and left for a country far away. There he lived wildly, and his money ran through his fingers.',
      'A hungry year':
        'When the last of it was gone, a famine came over that country. Now he had nothing to eat either.',
      'Among the pigs':
        'He found work with a man who sent him out to feed the pigs. He would gladly have eaten from their trough, and nobody gave him anything.',
      'He comes to himself':
        'Then he came to his senses. “My father’s workers have more bread than they can eat,” he thought, “and here I am, starving.”',
      'What he would say':
        '“I will go home and say: Father, I have done wrong, to God and to you. I am not fit to be called your son. Let me be one of your workers.” And he set out.',
      'A long way off':
        'He was still a long way off when his father saw him. The old man ran to meet him, threw his arms around him and kissed him.',
      'Half a speech':
        '“Father,” the son began, “I have done wrong. I am not fit to be called your son.” He got no further.',
      'Quick!':
        '“Quick!” the father called to the servants. “Bring the best robe, a ring for his hand and shoes for his feet. Roast the calf that we have fattened!”',
      'Found again':
        '“This son of mine was dead, and he is alive. He was lost, and he is found.” And they began to celebrate.',
      'The elder brother':
        'The elder son came in from the fields and heard music. When a servant told him why, he was angry and would not go into the house.',
      'Not even a goat':
        'So the father came out to him as well. “All these years I have worked for you,” said the son, “and you never gave me so much as a goat for a feast with my friends. And for him you roast the calf!”',
      'All that is mine':
        '“My child,” said the father, “you are always with me, and all that is mine is yours. But how could we not be glad? Your brother was lost, and he is found.”',
    },
  },
  John: {
    'John 6': {
      'Across the lake':
        'Jesus had crossed the lake of Galilee, and a great crowd came after him, because they had seen how he healed the sick.',
      'On the hillside':
        'He climbed a hill and sat down there with his friends. It was spring, shortly before Passover. Then he looked up and saw how many were coming.',
      'Where shall we buy bread?':
        '“Where shall we buy bread for them all?” he asked Philip. He knew already what he would do. He wanted to hear what Philip would say.',
      'Philip does the sum':
        '“Half a year’s wages would not be enough,” said Philip, “not even for one bite each.”',
      'A boy with a basket':
        '“There is a boy here,” said Andrew, Simon Peter’s brother. “He has five barley loaves and two fish. But what is that among so many?”',
      'Sit down':
        '“Have them all sit down,” said Jesus. There was plenty of grass, and they sat: some five thousand men, and the women and children with them.',
      'He gave thanks':
        'He took the loaves, thanked God for them and handed them out, and then the fish. Everybody had as much as they wanted.',
      'Twelve baskets':
        '“Now gather what is left,” he said when they had eaten enough, “so that nothing is wasted.” It filled twelve baskets, all from five loaves.',
      'Not that kind of king':
        '“He must be the one we are waiting for!” said the people. They wanted to take him and make him their king. He saw it, and went up the hill again, alone.',
      'Against the wind':
        'In the evening his friends set out across the lake without him. It grew dark, a strong wind came up, and they had rowed for miles.',
      'It is I':
        'Then they saw him coming to them over the water, and they were afraid. “It is I,” he said. “Do not be frightened.” They were glad to take him in, and soon the boat was at the shore.',
      'The bread of life':
        'The next day the crowd found him again. “You are looking for me because you were full,” he said. “Look for the bread that lasts. I am the bread of life. Whoever comes to me will never be hungry.”',
    },
  },
  Acts: {
    'Acts 2': {
      'All in one place':
        'It was the feast of Pentecost, seven weeks after Passover. The friends of Jesus were together in one house. He had told them to wait, and so they waited.',
      'The sound':
        'Suddenly there was a sound from the sky like a storm, and it filled the whole house.',
      'The fire':
        'Something like flames came down among them, and one rested on each. And all of them were filled with the Holy Spirit, and began to speak in languages that they had never learned.',
      'Visitors from everywhere':
        'Jerusalem was full of visitors, from Rome and Egypt, from Crete and Arabia and many other places. They heard the noise and came running.',
      'My own language':
        '“Are these people not all from Galilee?” they asked. “How is it that each of us hears his own language? They are telling us what God has done!”',
      'Too much wine':
        'They were amazed, and did not know what to think. But some laughed. “They have had too much wine,” they said.',
      'Peter stands up':
        'Then Peter stood up with the eleven others. “Friends,” he called, “nobody here is drunk. It is nine o’clock in the morning!”',
      'An old promise':
        '“This is what the prophet Joel wrote long ago. God will pour out his Spirit on everybody. Your sons and daughters will speak for him, the young will see visions, and the old will dream dreams.”',
      'He is alive':
        '“You knew Jesus, and you saw the good he did,” said Peter. “You had him nailed to a cross. But death could not hold him. God has raised him up, and we have seen him.”',
      'What shall we do?':
        'It went to their hearts. “Brothers,” they asked, “what shall we do?” “Turn round,” said Peter. “Be baptised in the name of Jesus, and you will be forgiven. The promise is for you and your children, and for all who are far away.”',
      'Three thousand': 'About three thousand people were baptised that day.',
      'One table':
        'They stayed together, learned, prayed and broke bread. They shared what they had, so that nobody was in need. They ate in their homes with glad hearts, and every day there were more of them.',
    },
    'Acts 27': {
      'A prisoner for Rome':
        'Paul was to be heard by the emperor. So he and other prisoners were put on a ship for Italy, under a Roman officer named Julius, who was kind to him.',
      'Too late in the year':
        'The winds were against them, and autumn came. In a harbour of Crete, Paul warned them: “Let us spend the winter here. If we go on, we shall lose the ship, and perhaps our lives.” But Julius believed the captain.',
      'A gentle breeze':
        'When a soft wind blew from the south, they thought that they had what they wanted. They raised the anchor and sailed close along the shore.',
      'The north-easter':
        'Then a storm came down from the island. The ship could not face it, so they let it drive. They tied ropes around the hull to hold it together, and threw the cargo overboard.',
      'No sun, no stars':
        'For many days they saw neither the sun nor the stars. Nobody ate. In the end they gave up all hope.',
      'Take heart':
        'Paul stood up among them. “Take heart,” he said. “Last night an angel of my God told me that not one of us will be lost. Only the ship will be.”',
      'Land in the dark':
        'In the fourteenth night the sailors felt that land was near. They measured the depth, and then again: it was growing shallow. They dropped four anchors and prayed for daylight.',
      'The little boat':
        'Some sailors let down the boat, to slip away in it. “Unless they stay, you cannot be saved,” Paul told Julius. So the soldiers cut the ropes and let the boat fall.',
      Breakfast:
        'Towards dawn Paul said, “You have eaten nothing for two weeks. Eat now, you will need it.” He took bread, thanked God in front of them all, broke it and began. Then all two hundred and seventy-six took courage, and ate.',
      Aground:
        'By daylight they saw a bay with a beach and made for it. But the ship struck a sandbank. The bow stuck fast, and the waves broke the stern to pieces.',
      'Swim for it':
        'The soldiers wanted to kill the prisoners, so that none would escape. Julius wanted to save Paul, and stopped them. “Whoever can swim, jump first,” he ordered. “The rest of you, take planks!”',
      'Every one of them':
        'And so all of them came safely to land. The island was Malta, and its people came down to the beach in the rain and lit a fire for them.',
    },
  },
};
