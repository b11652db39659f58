# The program was closed: the village opens where it was left, and the game goes on with the next tasks.
hold Swan 0.1
tap Comparing
drag > Board/Place
wait 4
drag < Board/Place
wait 4
drag = Board/Place
wait 4
tap Stickers/Left
tap Stickers/Continue
