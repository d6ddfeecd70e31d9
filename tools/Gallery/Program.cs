using Arena.Gallery;

switch (args)
{
    case ["cast", .. var names]:
        CastGallery.Run(names);
        return 0;
    case ["arena", .. var names]:
        ArenaGallery.Run(names);
        return 0;
    default:
        Console.WriteLine("cast [NAME ...]");
        Console.WriteLine("arena [NAME ...] [cost]");
        return 1;
}
