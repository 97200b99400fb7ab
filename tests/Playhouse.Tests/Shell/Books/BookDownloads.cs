using System.IO.Compression;
using System.Text;
using Playhouse.Services;
using Playhouse.Shell;
using Playhouse.Tests.Core;
using StandIn;

namespace Playhouse.Tests.Shell.Books;

/// <summary>The downloads of books without the rest of the app, and the server that has them.</summary>
internal sealed class BookDownloads : IDisposable
{
    private readonly string _home = Directory.CreateTempSubdirectory("books-").FullName;

    public BookDownloads() => Start();

    public PublisherServer Server { get; } = new();

    public TestHost Host { get; private set; } = null!;

    /// <summary>Alerts, and what the queue has told.</summary>
    public List<string> Heard { get; } = [];

    /// <summary>Where the pieces begin that the server was asked for, in bytes.</summary>
    public string Indexes =>
        string.Join(' ', Server.Asked.Where(request => request.Query != "").Select(request => request.Query["?index=".Length..]));

    /// <summary>All that lies where books are kept.</summary>
    public string Files =>
        string.Join(' ', Directory.GetFileSystemEntries(AssetsManager.instance.DataPath).Select(Path.GetFileName).Order());

    /// <summary>An archive of this length, unless it is packed well.</summary>
    /// <param name="text">What the book in it says.</param>
    public static byte[] Archive(string text, int length, CompressionLevel level = CompressionLevel.NoCompression)
    {
        return Make(length - Make(0).Length);

        byte[] Make(int filling)
        {
            using var file = new MemoryStream();
            using (var archive = new ZipArchive(file, ZipArchiveMode.Create, leaveOpen: true))
            {
                Add(archive, "out.data", Encoding.UTF8.GetBytes(text));
                for (var part = 0; part < 4; part++)
                    Add(archive, $"sounds/{part}", new byte[(filling + part) / 4]);
            }
            return file.ToArray();
        }

        void Add(ZipArchive archive, string name, byte[] content)
        {
            using var stream = archive.CreateEntry(name, level).Open();
            stream.Write(content);
        }
    }

    public BookData Book(int id, string locale = "en")
    {
        var archive = new LegacyAsset { Locale = locale, Location = $"{Server.Address}/books/{id}-{locale}.zip" };
        return new BookData(new Project { ID = id, Assets = [archive] }, locale);
    }

    /// <summary>What the readable copy says; null when there is none.</summary>
    public static string? Read(BookData book) => SafeFile.ReadText(Path.Combine(AssetsManager.instance.GetBookPath(book), "out.data"));

    /// <summary>Puts a copy of a version before this one on the device.</summary>
    public static void HaveOld(BookData book)
    {
        SafeFile.Write(Path.Combine(AssetsManager.instance.GetBookPath(book), "out.data"), "old");
        book.DownloadedVersion = "older";
    }

    public void PlayUntil(Func<bool> happened) => SmallServer.PlayUntil(Host, happened);

    public void PlayUntilHeard(string text) => PlayUntil(() => Heard.Contains(text));

    /// <summary>Lets time pass until nothing is on its way, nor being tidied up.</summary>
    public void PlayUntilQuiet()
    {
        PlayUntil(() => !AssetsManager.instance.IsDownloadingBook());
        var done = SafeFile.InBackground(static () => true);
        PlayUntil(() => done.IsCompleted);
        Host.Play(0.1f);
    }

    public void Restart(int freeDiskMiB = 1000)
    {
        Host.Dispose();
        Start(freeDiskMiB);
    }

    public void Dispose()
    {
        Host.Dispose();
        Server.Dispose();
        Directory.Delete(_home, recursive: true);
    }

    private void Start(int freeDiskMiB = 1000)
    {
        Host = new TestHost(new HostOptions
        {
            TrustedRoot = Server.Root,
            Device = new DeviceOptions { HomeFolder = _home, SystemLanguage = "en-GB", FreeDiskMiB = freeDiskMiB },
        });
        Languages.Add("en", "");
        Languages.Add("de", "");
        // Where a failure is told at once.
        Scenes.Register<EmptyScene>(GlobalSceneManager.Menu);
        Scenes.Load(GlobalSceneManager.Menu);
        Heard.Clear();
        Signals.Get<ShowScreenSignal>().AddListener(id => Heard.Add(AlertScreens.All.Single(data => data.ID == id).InternalID.Name));
        var errors = new DownloadErrorHandler();
        var books = new BooksDownloadManager { _errorHandler = errors };
        Scenes.Permanent.Root.Add(new SceneObject("Books", errors, new AssetsManager(), books));
        BooksDownloadManager.OnStartDownloadBook.Add(book => Heard.Add($"start {book.ProjectID}"));
        BooksDownloadManager.OnBookDownloadedBook.Add(book => Heard.Add($"done {book.ProjectID}"));
        BooksDownloadManager.OnCanceledDownloadBook.Add(() => Heard.Add("canceled"));
        PlayUntil(() => Scenes.Active.Name == GlobalSceneManager.Menu);
    }
}
