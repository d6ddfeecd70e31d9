using Arena.Gallery;

switch (args)
{
    case ["cast", .. var names]:
        CastGallery.Run(names);
        return 0;
    default:
        Console.WriteLine("cast [NAME ...]");
        return 1;
}
