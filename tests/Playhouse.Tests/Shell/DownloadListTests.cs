using System.Globalization;
using Director;
using Playhouse.Services;
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Tests.Shell;

/// <summary>The tab of the settings that lists the games, in the whole app.</summary>
public sealed class DownloadListTests : IDisposable
{
    private readonly PublisherSetup _publisher = new(GamesType.MagicSchool, GamesType.DressingGame, GamesType.CarsGame);
    private readonly RunningApp _app;

    public DownloadListTests()
    {
        _app = new RunningApp { Publisher = _publisher };
        _app.Start().Play(2.2f);
        _app.PlayUntil(() => KelvoServerPrefs.ContentAssetsStoragePath != "");
        _app.OpenDownloads();
    }

    private static SettingsDownloadedContentChecker[] Rows => Scenes.Find<DownloadedContentHolder>()!._settingsGameDownloadContents;

    private static string Shown => string.Join(' ', Rows.Where(row => row.SceneObject.Active).Select(row => row.SceneObject.Name));

    public void Dispose()
    {
        _app.Dispose();
        _publisher.Dispose();
    }

    [Fact]
    public void A_row_for_each_label_says_what_it_weighs_and_whether_it_is_here()
    {
        _app.Play(0.1f);
        var animals = Row("animal_mixing");
        Assert.Equal("Good Night, Funny Animals, Robot Workshop", animals.Find("Names")!.Get<Label>()!.Text);
        Assert.Equal((true, false), (IsSeen(animals, "Here"), IsSeen(animals, "Download")));
        Assert.Equal((false, true), (IsSeen(Row("cars"), "Here"), IsSeen(Row("cars"), "Download")));
        Assert.All(Rows, row => Assert.Matches(@"^\d+(\.\d)?$", SizeIn(row)));

        Languages.Code = "de";
        _app.Play(0.1f);
        Assert.All(Rows, row => Assert.Matches(@"^\d+(,\d)?$", SizeIn(row)));

        static string? SizeIn(SettingsDownloadedContentChecker row) => row.SceneObject.Find("Size")!.Get<Label>()!.Text;
    }

    [Fact]
    public void Of_two_games_that_share_a_pack_each_can_go_alone_and_both_together()
    {
        Fetch("magic_school", "dressing");
        Delete("magic_school");
        _app.PlayUntil(() => IsSeen(Row("magic_school"), "Download"));
        Assert.Equal(["clothes", "dressing"], FetchedPacks());
        Assert.True(IsSeen(Row("dressing"), "Here"));

        Fetch("magic_school");
        Assert.True(UserPreferences.Instance.GetIsDownloadCurrentGame("MagicSchool"));
        Delete("dressing", "magic_school");
        _app.PlayUntil(() => IsSeen(Row("magic_school"), "Download"));
        Assert.Empty(FetchedPacks());
        Assert.False(UserPreferences.Instance.GetIsDownloadCurrentGame("MagicSchool"));
        Assert.DoesNotContain(_app.Host.Entries, entry => entry.Level >= LogLevel.Warning);
    }

    [Fact]
    public void A_deletion_leaves_alone_what_is_on_its_way()
    {
        Fetch("dressing");
        // So slowly that it is still on its way after the deletion, however busy this machine is.
        var packs = _publisher.Server.On("packs").Sends(bytesPerSecond: 1_000_000);
        Click("magic_school", "Download");
        var percent = Row("magic_school").Find("Percent")!.Get<Label>()!;
        _app.PlayUntil(() => percent.Text is { Length: 3 });
        var before = Percent();

        Delete("dressing");
        _app.PlayUntil(() => IsSeen(Row("dressing"), "Download"));
        Assert.Equal((true, true), (IsSeen(Row("magic_school"), "Progress"), Percent() >= before));
        packs.Sends(bytesPerSecond: int.MaxValue);
        PlayUntil(() => IsSeen(Row("magic_school"), "Here"));
        Assert.Contains("clothes", FetchedPacks());

        int Percent() => int.Parse(percent.Text!.TrimEnd('%'), CultureInfo.InvariantCulture);
    }

    [Theory]
    [InlineData("Cancel")]
    [InlineData("Back")]
    [InlineData("settings-title")]
    [InlineData("Trash Keep")]
    [InlineData("Trash Back")]
    public void Who_changes_their_mind_deletes_nothing_and_stays_in_the_settings(string steps)
    {
        Fetch("cars");
        var list = Scenes.Find<DownloadedContentHolder>()!._list;
        list.VerticalShare = 0;
        _app.Tap("Trash");
        Assert.Equal(("cars", 0), (Shown, list.Content!.AnchoredPosition.Y));
        Click("cars", "Delete view");
        foreach (var step in steps.Split(' '))
        {
            if (step == "Back")
                _app.Back();
            else
                _app.Tap(step);
            _app.Play(0.6f);
        }

        Assert.True(TrashButtonViewController.IsEmptySchedule());
        Assert.Equal((true, 1), (Scenes.Find<SettingsPopup>()!.IsOpen, Scenes.Find<ScreenController>()!.GetActiveScreensCount()));
        _app.Back();
        _app.Play(0.6f);
        _app.OpenDownloads();
        Assert.Equal((Rows.Length, true), (Shown.Split(' ').Length, IsSeen(Row("cars"), "Here")));
        _app.Tap("Trash");
        _app.Tap("Trash");
        _app.Play(0.5f);
        Assert.Null(Scenes.Find<DeleteWarning>());
    }

    [Fact]
    public void A_tap_shows_at_once_and_a_refusal_takes_it_back()
    {
        _publisher.Server.On("generate_204").Answers(503);
        _app.Tap("Download");
        Assert.True(IsSeen(Row("magic_school"), "Progress"));
        PlayUntil(() => IsSeen(Row("magic_school"), "Download"));

        // Nobody is asked for the place any more.
        Scenes.Find<KelvoServerUserData>()!.NeedsUpdate = true;
        KelvoServerPrefs.ContentAssetsStoragePath = "";
        Click("cars", "Download");
        Assert.True(IsSeen(Row("cars"), "Download"));
    }

    [Fact]
    public void Without_games_to_delete_the_list_says_so()
    {
        _app.Tap("Trash");
        Assert.Equal(("", true), (Shown, Scenes.Find<DownloadedContentHolder>()!._emptyTextObejct.Active));
        _app.Tap("Cancel");
        Assert.False(Scenes.Find<DownloadedContentHolder>()!._emptyTextObejct.Active);
    }

    private static SceneObject Row(string label) => Array.Find(Rows, row => row.SceneObject.Name == label)!.SceneObject;

    private static bool IsSeen(SceneObject row, string part) => row.Child("Face")!.Child("Download view")!.Child(part)!.ActiveInTree;

    private static void Click(string label, string button) => Row(label).Find(button)!.Get<Button>()!.Click();

    private static string[] FetchedPacks() =>
        [.. Directory.GetFiles(Path.Combine(Folders.Cache, "packs"), "*.pack").Select(Path.GetFileNameWithoutExtension).Order()!];

    /// <summary>Frames pass much faster than packs arrive.</summary>
    private void PlayUntil(Func<bool> condition) => _app.PlayUntil(condition, seconds: 200);

    private void Fetch(params string[] labels)
    {
        foreach (var label in labels)
            Click(label, "Download");
        PlayUntil(() => labels.All(label => IsSeen(Row(label), "Here")));
    }

    private void Delete(params string[] labels)
    {
        _app.Tap("Trash");
        foreach (var label in labels)
            Click(label, "Delete view");
        _app.Tap("Trash");
        _app.Play(0.6f);
        var names = labels.Select(label => Row(label).Find("Names")!.Get<Label>()!.Text);
        Assert.Equal(string.Join(", ", names), Scenes.Find<DeleteWarning>()!._namesText.Text);
        _app.Tap("Delete");
        _app.Play(0.6f);
    }
}
