using Arena.Gallery;

switch (args)
{
    case ["cast", .. var names]:
        CastGallery.Run(names);
        return 0;
    case ["effects", .. var names]:
        EffectsGallery.Run(names);
        return 0;
    default:
        Console.WriteLine("cast [NAME ...] | effects [NAME ...]");
        return 1;
}
