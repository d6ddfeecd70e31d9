return Arena.Gallery.ArenaGallery.Run(args[1..]);
