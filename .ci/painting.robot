# From the creative yard into the gallery: a picture is painted with two tools and hangs there in colour.
tap Colouring
until Museum
wait 2
tap Halls/Animals/Picture2
until Bucket
wait 1
drag Sheet Cat
tap Bucket
wait 1
tap Sheet
wait 1
tap Finish
until Museum
wait 2
