# The child looks around, plays all three rounds of the comparing game and comes home.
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
until Comparing
hold Swan 0.1      # only seen where the child left the village
