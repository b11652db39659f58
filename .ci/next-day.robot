# The program was closed: the village opens where it was left, the sticker is in its book, and the game goes on with the next tasks.
hold Swan 0.1
tap Village/Gift
tap Sea
until Sea_01/Sticker
tap Back/Button
tap Back/Button
tap Comparing
drag > Board/Place
wait 4
drag < Board/Place
wait 4
drag = Board/Place
wait 4
tap DollHouse/Next      # every other gift is for the doll house
until Village/Gift
