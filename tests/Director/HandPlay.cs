using Director.Trials;
using Playhouse;
using Playhouse.Shell;
using Stage;

namespace Director;

/// <summary>Any scene in a real window, with sound, for somebody who plays it by hand. What the app saves is gone afterwards.</summary>
internal static class HandPlay
{
    /// <param name="scene">Its key, or a book's name.</param>
    /// <returns>The exit code of the program.</returns>
    public static int Run(string scene)
    {
        var home = Directory.CreateTempSubdirectory("hand-play-").FullName;
        var options = new HostOptions
        {
            ExtraPacks = TrialScenes.Packs,
            Device = new DeviceOptions { HomeFolder = home },
        };
        try
        {
            return GameLoop.Run(new WindowOptions { Title = scene }, () => Begin(scene), options);
        }
        finally
        {
            Directory.Delete(home, recursive: true);
        }
    }

    private static void Begin(string scene)
    {
        TrialScenes.Register();
        NumberStore.Set(ReadyToPlayScreen.AcceptedKey, 1);
        App.Begin(EntryPoints.Find(scene));
    }
}
