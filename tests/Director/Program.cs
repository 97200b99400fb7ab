using Director;
using Playhouse.Shell;

if (args.Length == 0 || args[0] is "help" or "--help")
{
    Console.WriteLine($"""
        Opens a scene off-screen and plays a script on it.

        Director SCENE STEP...     as in: Director SortingMenu "wait 1" "shot menu.png"
        Director SCENE FILE.txt    the same steps, a line each
        Director window SCENE      in a real window, to be played by hand; without SCENE from the menu
        Director tour FOLDER       two pictures of every scene, one with a finger held, then a storm; fails when one logs an error
        Director tour FOLDER NAME...
                                   only these: scenes, patterns such as "*Trial", or an island for its whole game
        Director differences BEFORE AFTER SHEET.png
                                   the pictures of two tours that differ, the most different first, and side by side on sheets
        Director journey FOLDER    the whole app in one run, from its first start through every island and home, with pictures on the way;
                                   fails on any fault in the log, and on what is left in the end

        "app" as SCENE begins as the app does at its very first start, "Menu" as if a parent had accepted.
        "online" begins as "app" does, connected to a publisher's server, which has three of the games; "online:Menu" does so in a scene.

        {Script.Help}
        """);
    return args.Length == 0 ? 2 : 0;
}

try
{
    if (args is ["window", .. var opening])
        return HandPlay.Run(opening is [var chosen] ? chosen : GlobalSceneManager.Menu);
    if (args is ["tour", var folder, .. var names])
        return Tour.Play(folder, names);
    if (args is ["differences", var before, var after, var sheet])
    {
        Differences.Tell(before, after, sheet);
        return 0;
    }
    if (args is ["journey", var album])
        return Journey.Play(album);
    if (args is [Tour.Share, var sharedFolder, .. var scenes])
        return Tour.PlayShare(sharedFolder, scenes);

    var isOnline = args[0] == "online" || args[0].StartsWith("online:", StringComparison.Ordinal);
    var scene = isOnline ? args[0]["online".Length..].TrimStart(':') : args[0];
    using var publisher = isOnline ? new PublisherSetup() : null;
    // On loopback nobody would see a download.
    foreach (var files in (string[])["packs", "books"])
        publisher?.Server.On(files).Sends(bytesPerSecond: 3_000_000);
    using var show = new Show(scene is "app" or "" ? null : scene, publisher: publisher);
    var script = new Script(show);
    foreach (var step in args is [_, var file] && file.EndsWith(".txt") ? File.ReadAllLines(file) : args[1..])
        script.Play(step);
    return show.Errors.Any() ? 1 : 0;
}
catch (Exception error) when (error is ArgumentException or IOException or TimeoutException)
{
    Console.Error.WriteLine(error.Message);
    return 2;
}
