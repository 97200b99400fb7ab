/*
 * Checks what KelvoServerPrefs gives back for stored, missing and damaged texts. The constructor
 * starts a ServerRun, and the tests work on the static prefs of that run. Starting the same run
 * again ends the old host but keeps its home folder, so a test can store something, start again
 * and see what the next start finds.
 */
using Playhouse.Services;
using Playhouse.Tests.Books.Bookmaking;

namespace Playhouse.Tests.Services;

public sealed class KelvoServerPrefsTests : IDisposable
{
    private readonly ServerRun _run = new();

    public KelvoServerPrefsTests() => _run.Start(("connectivity-check", ""));

    public void Dispose() => _run.Dispose();

    [Fact]
    public void The_catalogue_that_comes_with_the_app_lists_the_books_that_came_too()
    {
        var catalogue = KelvoServerPrefs.LastStoreData!;

        // Order() puts the expected numbers in ascending order, so the catalogue itself must list
        // its books by rising ID.
        Assert.Equal(WrittenBooks.All.Select(book => (long)book.Number).Order(), catalogue.Projects!.Select(book => book.ID));
        Assert.Equal([.. WrittenBooks.InNook], Assert.Single(catalogue.StoreCollections!).Projects!.Select(book => book.ID));
        Assert.All(catalogue.Projects!, book =>
        {
            Assert.True(Directory.Exists(Path.Combine(Folders.Shipped, "files", $"{book.ID}-{Assert.Single(book.Assets!).Locale}")));
            Assert.Equal("en", book.Covers![0].Locale);
            Assert.All(book.Covers, cover => Assert.True(File.Exists(Path.Combine(Folders.Shipped, cover.Key!))));
        });
    }

    [Fact]
    public void The_last_catalogue_stays_until_another_comes()
    {
        var spring = new DateTime(2026, 3, 1, 0, 0, 0, DateTimeKind.Utc);
        KelvoServerPrefs.LastStoreData = new StoreData { Projects = [new() { ID = 3, UpdatedAt = spring, Legacy = true }] };
        // Null is refused with one log entry and leaves the catalogue above in place, which is why
        // book 3 is still there after the restart.
        KelvoServerPrefs.LastStoreData = null;
        Assert.Equal("Can't set null value for store data", Assert.Single(_run.Host.Entries).Text);

        _run.Start(("connectivity-check", ""));
        var project = Assert.Single(KelvoServerPrefs.LastStoreData!.Projects!);
        Assert.Equal((3, 2026, true), (project.ID, project.UpdatedAt.Year, project.Legacy));
    }

    [Theory]
    [InlineData("2026-03-01T23:30:00Z")]
    [InlineData("2026-03-02T01:30:00+02:00")]
    public void A_file_has_the_same_day_in_every_time_zone(string updatedAt)
    {
        // The second text is the same moment as the first: 01:30 on 2 March less the offset of 2
        // hours is 23:30 UTC on 1 March, so both must give day 1.
        Prefs.Load(nameof(KelvoServerPrefs)).Set("last_store_data", $$"""{"Projects": [{"UpdatedAt": "{{updatedAt}}"}]}""");
        var time = KelvoServerPrefs.LastStoreData!.Projects![0].UpdatedAt;
        Assert.Equal((DateTimeKind.Utc, 1), (time.Kind, time.Day));
    }

    [Fact]
    public void Damaged_texts_count_as_missing()
    {
        var store = Prefs.Load(nameof(KelvoServerPrefs));
        store.Set("last_store_data", "{\"Name\":");
        store.Set("user_info_json", "null");
        store.Set("custom-data-tips", "<html>");
        store.Save();
        _run.Start(("connectivity-check", ""));

        Assert.Equal(WrittenBooks.All.Count(), KelvoServerPrefs.LastStoreData!.Projects!.Length);
        Assert.Null(KelvoServerPrefs.LastUserInfo);
        Assert.Null(KelvoServerPrefs.GetCustomData<object>("tips"));
        // Of the three damaged texts, only the custom data leaves an error; the other two fall
        // back without one.
        Assert.Equal("[KelvoServerPrefs] tips data not found", Assert.Single(_run.Host.Errors));
    }
}
