/*
 * Checks how an ad controller turns a published document into apps that are ready to show. Each
 * test writes the document and a picture into the data folder of a test host, then Load adds a
 * controller and plays frames. A listener notes the names of each list handed out in _handedOut,
 * and the stored pictures are read from the same folder. A small server stands for the internet,
 * online or offline by its status. Home folder and _handedOut outlive the host, so a test can
 * start a second one on what the first has left.
 */
using System.Text.Json;
using Playhouse.Services;

namespace Playhouse.Tests.Services;

public sealed class AdControllerTests : IDisposable
{
    private const string Key = "shelf";

    private readonly string _home = Directory.CreateTempSubdirectory("promotions-").FullName;
    private readonly SmallServer _internet;
    private readonly List<string> _handedOut = [];
    /// <summary>
    /// 204 counts as online and 500 as offline. Volatile, as the server's handler may read it on
    /// another thread.
    /// </summary>
    private volatile int _status = 204;
    private TestHost _host;

    public AdControllerTests()
    {
        _internet = new SmallServer(context => context.Response.StatusCode = _status);
        _host = Start();
    }

    /// <summary>
    /// Worked out at each use, as the data folder depends on the host that is running.
    /// </summary>
    private static string Document => Path.Combine(Folders.Data, "document.json");

    private static string Picture => Path.Combine(Folders.Data, "picture.png");

    /// <summary>
    /// Sorted, since a folder lists its files in no promised order. The pattern leaves out
    /// picture.png, the source of the copies.
    /// </summary>
    private static IEnumerable<string> Pictures => Directory.GetFiles(Folders.Data, "ad*.png").Select(Path.GetFileName).Order()!;

    public void Dispose()
    {
        // The host goes first, so that nothing of it still works in the folder when that is
        // deleted.
        _host.Dispose();
        _internet.Dispose();
        Directory.Delete(_home, recursive: true);
    }

    /// <summary>
    /// A refused app ("no-") and an empty entry ("-") are left out without holding back the others.
    /// If no app remains, or the document isn't active, nothing is handed out, not even an empty
    /// list.
    /// </summary>
    [Theory]
    [InlineData("bear cat dog", true, "bear cat dog")]
    [InlineData("bear cat dog", false, "")]
    [InlineData("bear cat no-dog", true, "bear cat")]
    [InlineData("no-bear cat - dog", true, "cat dog")]
    [InlineData("no-bear", true, "")]
    [InlineData("", true, "")]
    public void A_key_is_handed_out_once_all_of_its_apps_are_ready_whichever_are_refused(string apps, bool isActive, string handedOut)
    {
        Publish(apps, isActive);
        Load(new PickyController());
        // A key without a document gets no answer, so the count must not grow.
        Signals.Get<TryGetAdContainers>().Dispatch("another key");
        Assert.Equal(handedOut == "" ? [] : [handedOut], _handedOut);

        // Who asks late is answered at once.
        Signals.Get<TryGetAdContainers>().Dispatch(Key);
        Assert.Equal(handedOut == "" ? [] : [handedOut, handedOut], _handedOut);
    }

    [Fact]
    public void Of_a_long_list_the_first_twenty_apps_are_shown()
    {
        // Five more than the limit. Both sides are sorted below, as the test leaves the order
        // open.
        string[] apps = [.. Enumerable.Range(1, 25).Select(number => $"app-{number}")];
        Publish(string.Join(' ', apps));
        Load(new AdController());
        SmallServer.PlayUntil(_host, () => _handedOut.Count == 1);
        Assert.Equal(apps[..20].Order(), _handedOut[0].Split(' ').Order());
    }

    [Fact]
    public void Pictures_come_in_the_own_language_and_in_English_and_again_with_a_new_version()
    {
        Languages.Add("de", "");
        Languages.Code = "de";
        // French is neither the own language nor English, so it gets no file. The last picture
        // differs from the first just in its version, and still gets a file of its own.
        Publish(App("bear", Image("icon", "en"), Image("icon", "de"), Image("icon", "fr"), Image("icon", "en") with { version = true }));
        Load(new AdController());
        // On a busy machine the pictures take longer.
        SmallServer.PlayUntil(_host, () => _handedOut.Count == 1);
        Assert.Equal(
            ["adshelf_VersionFalse_de_bear_icon.png", "adshelf_VersionFalse_en_bear_icon.png", "adshelf_VersionTrue_en_bear_icon.png"],
            Pictures);
    }

    /// <summary>
    /// A name that climbs out of the folder gets no picture, while other awkward characters become
    /// underscores: "Who's there?" turns into "Who_s there_". Addresses must be neither another
    /// file nor plain http.
    /// </summary>
    [Theory]
    [InlineData("../x", null, "")]
    [InlineData("..\\x", null, "")]
    [InlineData("Who's there?", null, "adshelf_VersionFalse_en_Who_s there__icon.png")]
    [InlineData("bear", "file:///etc/hostname", "")]
    [InlineData("bear", "http://example.org/bear.png", "")]
    [InlineData("bear", "", "")]
    public void Names_and_addresses_lead_to_no_other_file(string name, string? address, string file)
    {
        // Null stands for the real picture, so those rows test the name alone; an empty address
        // stays empty.
        Publish(App(name, Image("icon", "en") with { imagePath = address ?? Picture }));
        Load(new AdController());
        Assert.Equal(file, string.Join(' ', Pictures));
        // The app itself is handed out even if its picture was refused.
        Assert.Equal([name], _handedOut);
        var files = Directory.GetFiles(_home, "*.*", SearchOption.AllDirectories).Where(path => !path.EndsWith(".bor"));
        // Two files are the document and the source picture, the third is the stored copy. The
        // whole home folder is counted, so a file written elsewhere in it would show.
        Assert.Equal(file == "" ? 2 : 3, files.Count());
    }

    [Theory]
    [InlineData("https://example.org/bear", true)]
    [InlineData("http://example.org/bear", false)]
    [InlineData("mailto:bear@example.org", false)]
    [InlineData("", false)]
    [InlineData(null, false)]
    public void An_app_whose_page_is_no_https_address_is_left_out_and_the_log_tells_why(string? page, bool isShown)
    {
        // The cat has a good address and must come through, whatever happens to the bear.
        Publish(AppAt(page, "bear", Image("icon", "en")), App("cat", Image("icon", "en")));
        Load(new AdController());
        Assert.Equal(isShown ? ["bear cat"] : ["cat"], _handedOut);
        // A page of null is logged like an empty one, as "\"\" is no https address".
        Assert.Equal(isShown ? 0 : 1, _host.Entries.Count(entry => entry.Text.Contains($"\"{page}\" is no https address")));
    }

    [Fact]
    public void Offline_it_shows_what_it_last_heard_until_the_internet_is_back()
    {
        Publish("bear cat");
        Load(new AdController());
        // The first host has saved "bear cat" by now; the second finds it in the same home folder.
        _host.Dispose();

        // Must be set before the new host starts, or its first check would find the internet.
        _status = 500;
        _host = Start();
        Publish("dog");
        Load(new AdController());
        _status = 204;
        SmallServer.PlayUntil(_host, () => _handedOut.Count == 3);
        // The second "bear cat" comes from the saved list while offline, though the document
        // already names the dog. The dog follows once the server answers 204 again.
        Assert.Equal(["bear cat", "bear cat", "dog"], _handedOut);
    }

    /// <summary>
    /// The host comes first, since the settings, signals and folders used below belong to the
    /// running one. The listener must be there before a controller is loaded.
    /// </summary>
    private TestHost Start()
    {
        var host = new TestHost(new HostOptions { Device = new DeviceOptions { HomeFolder = _home, SystemLanguage = "en-GB" } });
        AppSettings.Set("connectivity-check", _internet.Address);
        Signals.Get<WaitAdContainers>().AddListener((_, apps) => _handedOut.Add(string.Join(' ', apps.Select(app => app.AppName))));
        SafeFile.Write(Picture, PictureFile.ToPng(new Bitmap(2, 3)));
        return host;
    }

    private static void Publish(string apps, bool isActive = true)
    {
        var names = apps.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // A "-" becomes a null entry in the published list.
        Publish(isActive, [.. names.Select(name => name == "-" ? null : App(name, Image("icon", "en")))]);
    }

    private static void Publish(params object?[] apps) => Publish(isActive: true, apps);

    /// <summary>
    /// The property somethingNew is unknown to the app and must not keep it from reading the rest.
    /// </summary>
    private static void Publish(bool isActive, object?[] apps) =>
        SafeFile.Write(Document, JsonSerializer.Serialize(new { isActive, adContainers = apps, somethingNew = 1 }));

    private static object App(string appName, params PublishedImage[] images) => AppAt("https://example.org/app", appName, images);

    private static object AppAt(string? urlandroid, string appName, params PublishedImage[] images) =>
        new { appName, urlscheme = "org.example", urlandroid, images };

    private static PublishedImage Image(string type, string locale) => new(type, Picture, locale, version: false);

    /// <summary>
    /// The controller gets its document before it joins the scene, where it starts by itself. Load
    /// then waits for an answer about the internet and plays 60 more frames, at least a millisecond
    /// apart. That gives pictures time to arrive, also in tests that expect nothing and so have no
    /// event to wait for.
    /// </summary>
    private void Load(BaseAdController<AdvertisingProperty> controller)
    {
        controller.adJsonProperties = [new(new AdvertisingInternalID(0, Key, urlJsonAndroid: Document))];
        controller._initBySelfOnStart = true;
        _host.Root.Add("Promotions", controller);
        var isAnswered = false;
        InternetChecker.Instance!.CheckConnection(_ => isAnswered = true);
        SmallServer.PlayUntil(_host, () => isAnswered);
        for (var i = 0; i < 60; i++)
        {
            Thread.Sleep(1);
            _host.Frame();
        }
    }

    /// <summary>
    /// The parameter names are written to the JSON as they stand, hence their small first letters.
    /// </summary>
    private sealed record PublishedImage(string imageType, string imagePath, string locale, bool version);

    /// <summary>
    /// Refuses apps by name, so that the data of a test can say which ones fail.
    /// </summary>
    private sealed class PickyController : BaseAdController<AdvertisingProperty>
    {
        protected override bool CanInitAdContainer(string key, AdContainer container) => !container.AppName!.StartsWith("no-");
    }
}
