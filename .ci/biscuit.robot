# A mini game by its hands: chosen, glazed, piped, decorated, eaten by the hamster, and a gift at the end.
until Man
wait 1
tap Heart
until Jugs/Strawberry
wait 1.5
tap Jugs/Strawberry
wait 1
tap GlazeDone
wait 2
tap Cookies/First
wait 1
tap PatternDone
wait 2
drag Sweet1 Cell_01_01
wait 0.5
tap DecorDone
until Village/Gift
