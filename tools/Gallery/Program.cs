return Arena.Gallery.EffectsGallery.Run(args);
