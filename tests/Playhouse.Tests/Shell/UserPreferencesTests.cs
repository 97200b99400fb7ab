/*
 * Restarts a TestHost over one temporary home folder to see which preferences reach the disk,
 * which start afresh, and when the writing happens. The constructor starts the first host, and
 * Restart disposes it and starts another on the same folder, so only saved values can come back.
 * Shell asks for the current instance at each use and so follows a restart. LastWords changes a
 * value while its scene is being destroyed, which shows whether saving comes late enough to
 * include it.
 */
using System.Globalization;
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Tests.Shell;

public sealed class UserPreferencesTests : IDisposable
{
    private readonly string _home = Path.Combine(Path.GetTempPath(), $"prefs-{Guid.NewGuid():N}");
    private TestHost _host;

    public UserPreferencesTests() => _host = Start();

    private static UserPreferences Shell => UserPreferences.Instance;

    public void Dispose()
    {
        _host.Dispose();
        if (Directory.Exists(_home))
            Directory.Delete(_home, recursive: true);
    }

    [Fact]
    public void Closing_the_app_keeps_the_progress_and_forgets_the_way()
    {
        // The second sticker is left untouched: after the restart its texts must read as empty
        // strings and its positions as 0.
        Shell.PastedStickers = [new() { id = "a", lastUniqueNumber = "3", key = "Fox", localPositionX = 1.5f, localPositionY = -2 }, new()];
        Playhouse.Core.UserPreferences.Session = 4;
        Shell.GarageName = IslandType.Zoo;
        Shell.IsStegozavr = true;
        Shell.MusicVolume = 0.5f;
        Shell.SetBookSizeToCache(7, "de", 12.5f);
        Prefs.Set("stars", 3);
        (UserPreferences.Q7MenuScrollCurrentId, Shell.IsFromMainMenu) = (2, false);
        _host.Root.Add(new LastWords());

        Restart();

        Assert.Equal(
            [("a", "3", "Fox", 1.5f, -2), ("", "", "", 0, 0)],
            Shell.PastedStickers.Select(s => (s.id, s.lastUniqueNumber, s.key, s.localPositionX, s.localPositionY)));
        // The 9 is set by LastWords while Restart disposes the host, so it is there only if saving
        // follows the end of the scene.
        Assert.Equal((IslandType.Zoo, true, 0.5f, 4, 9),
            (Shell.GarageName, Shell.IsStegozavr, Shell.MusicVolume, Shell.Session, Shell.TrackCounter));
        // The size was stored under "de" alone, so the same book under another language key gives
        // -1.
        Assert.Equal((12.5f, -1, 3), (Shell.GetCachedBookSize(7, "de"), Shell.GetCachedBookSize(7, ""), Prefs.Get("stars", 0)));
        // Before the restart these were 2 and false; neither is kept, and a fresh start gives 9
        // and true.
        Assert.Equal((9, true), (UserPreferences.Q7MenuScrollCurrentId, Shell.IsFromMainMenu));
        Assert.Empty(_host.Entries);
    }

    [Fact]
    public void What_must_outlive_a_crash_is_written_at_once_and_the_rest_when_its_scene_is_left_or_at_a_pause()
    {
        (Action Change, string Key, bool AtOnce)[] changes =
        [
            (() => Shell.SetTutorialPass("Bath", true), "is_pass_tutorial_Bath", true),
            (() => Shell.IsSendUserId = true, "IsSendUserId", true),
            (() => Shell.ViewMode = 1, "view_mode_last_changed_date", true),
            (() => Shell.PastedStickers = [], "pasted_stickers_on_data", true),
            (() => Shell.SetStatusOfContentPack("cars", true), "is_downloaded_cars", true),
            (() => Shell.SetCachedSizeOfContentPack("cars", 2), "size_of_cars", true),
            (() => Shell.SetIsDownloadCurrentGame("cars", true), "is_download_cars_mini_game_in_q7", true),
            (() => Shell.SetStartDownloadCurrentGame("cars", true), "is_start_download_cars_mini_game_in_q7", true),
            (() => Shell.EarnedStickersAmout = 2, "earnedStickers", false),
        ];
        foreach (var (change, key, atOnce) in changes)
        {
            change();
            // The key is part of both tuples only so that a failure names it.
            Assert.Equal((key, atOnce), (key, IsOnDisk(key)));
        }

        Scenes.Register<Core.EmptyScene>("Next");
        Scenes.Load("Next");
        // The scene is left during the next frame, and trackCounter is on disk after it only if
        // LastWords was destroyed before the write.
        _host.Root.Add(new LastWords());
        _host.Frame();
        Assert.True(IsOnDisk("earnedStickers") && IsOnDisk("trackCounter"));

        Shell.EndOfRace = true;
        Assert.False(IsOnDisk("EndOfRace"));
        _host.Host.Pause(true);
        Assert.True(IsOnDisk("EndOfRace"));
    }

    [Fact]
    public void Only_real_changes_of_tutorial_and_volume_are_announced()
    {
        List<string> heard = [];
        Shell.onTutorialStepComplete += step => heard.Add($"step {step}");
        Shell.onAudioVolumeChange += () => heard.Add($"volume {Shell.SoundFXVolume}");
        // The second 2 changes nothing and 1 is a step back, so only 2 and 3 are announced.
        foreach (var step in (int[])[2, 2, 1, 3])
            Shell.TutorialStepsComplete = step;
        // Volumes are held between 0 and 1: the first 1 is no change, -1 becomes 0, the 0 after it
        // is no change, and 1.5 becomes 1.
        foreach (var volume in (float[])[1, -1, 0, 1.5f])
            Shell.SoundFXVolume = volume;

        Assert.Equal(["step 2", "step 3", "volume 0", "volume 1"], heard);
    }

    [Theory]
    [InlineData("en-US")]
    [InlineData("de-DE")]
    public void The_day_of_the_choice_between_day_and_night_reads_alike_in_every_culture(string culture)
    {
        Shell.ViewMode = 1;
        var chosen = DateTime.Parse(Shell.ViewModeLastChangeDate, new CultureInfo(culture));
        Assert.InRange(ThisDevice.LocalTime - chosen, TimeSpan.Zero, TimeSpan.FromMinutes(1));
    }

    /// <summary>
    /// Loads the stored table anew, since the running instance would also show values that aren't
    /// written yet.
    /// </summary>
    private static bool IsOnDisk(string key) => Prefs.Load<Table>("user-prefs")!.ContainsKey(key);

    private void Restart()
    {
        _host.Dispose();
        _host = Start();
    }

    private TestHost Start()
    {
        var host = new TestHost(new HostOptions { Device = new() { HomeFolder = _home } });
        BinMsg.Register<StickerModel>();
        return host;
    }

    /// <summary>A game that notes something while its scene is taken down.</summary>
    private sealed class LastWords : Component
    {
        protected override void OnDestroy() => Shell.TrackCounter = 9;
    }
}
