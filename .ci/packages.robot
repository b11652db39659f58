# Two games have been taken out of the program. The first house asks and fetches both; the second one opens at once.
tap Teeth
tap FetchQuestion/Yes
until Lion
wait 1
tap Home
tap Home
tap Question/Yes
tap Ship
until HelmLeft
wait 1
hold HelmLeft 0.5
