using Arena;

try
{
    var options = CommandLine.Parse(args);
    if (!options.WantsHelp) return DesktopGame.Run(options);
    Console.WriteLine(CommandLine.Help);
    return 0;
}
catch (CommandLineException wrong)
{
    Console.Error.WriteLine(wrong.Message);
    return 2;
}
