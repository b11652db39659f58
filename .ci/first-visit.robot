# The program shows itself at its first start and leads the child into a first game. The child leaves it, looks around,
# plays all three rounds of the comparing game, comes home, takes the gift and pastes its sticker.
until BigFish
tap Home
tap Home
tap Question/Yes
tap Back/Button
tap Back/Button
until Comparing
swipe Butterfly -0.25
wait 1
tap Comparing
drag < Board/Place
wait 4
drag > Board/Place
wait 4
drag = Board/Place
wait 4
tap Stickers/Middle
tap Stickers/Continue
hold Swan 0.1      # only seen from the house of the finished game
tap Village/Gift
tap Sea
drag NewSticker Sea_01
wait 1
tap Back/Button
tap Back/Button
hold Swan 0.1
