# The next day there is no server. What was fetched is here.
tap Ship
until HelmLeft
wait 1
hold HelmLeft 0.5
