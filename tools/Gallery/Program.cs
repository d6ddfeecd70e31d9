using Arena.Gallery;

switch (args)
{
    case ["cast", .. var names]:
        CastGallery.Run(names);
        return 0;
    case ["arena", .. var names]:
        ArenaGallery.Run(names);
        return 0;
    case ["effects", .. var names]:
        EffectsGallery.Run(names);
        return 0;
    default:
        Console.WriteLine("cast [NAME ...]");
        Console.WriteLine("arena [NAME ...] [cost]");
        Console.WriteLine("effects [NAME ...]");
        return 1;
}
