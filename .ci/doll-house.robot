# The gift of the day before waits in the doll house: three taps open its box, Rabbit gets the ball, and the child goes home.
until DollHouse
wait 1
tap DollHouse
tap PauseFade/Night
wait 0.6
tap PauseFade/Night
wait 0.6
tap PauseFade/Night
until Ball
wait 1
drag Ball Rabbit
wait 1
tap Back/Button
until Village/Gift
wait 1
tap DollHouse
until Ball
