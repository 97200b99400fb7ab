/*
 * Checks what surrounds a book: its entry in the catalogue, its covers, the lettering of titles
 * and the date of its edition. The first two build the small book of BookSources and read the
 * output back; xUnit makes a new instance for each test, so a deleted source doesn't reach the
 * next one. The title test calls TitleLayout without any build. The edition test asks git about
 * the written books and is skipped where the full history can't be had.
 */
extern alias maker;

using System.ComponentModel;
using System.Diagnostics;
using System.Globalization;
using maker::Bookmaker;
using Playhouse.Services;
using SkiaSharp;

namespace Playhouse.Tests.Books.Bookmaking;

public sealed class CatalogueTests : IDisposable
{
    private readonly BookSources _sources = new();

    public void Dispose() => _sources.Dispose();

    [Fact]
    public void The_app_reads_the_catalogue_as_it_would_read_a_servers()
    {
        Assert.True(_sources.Build(new Meadow(_ => { })));

        var catalogue = TolerantJson.Read<StoreData>(_sources.Catalogue, TolerantJson.Settings(logs: false))!;
        var book = Assert.Single(catalogue.Projects!);
        var archive = Assert.Single(book.Assets!);
        // The name is the meadow line of the English story without the remark behind its #; 7 is
        // SmallBook.Number.
        Assert.Equal((7, "Hello there, snail!", true, true), (book.ID, book.Name, book.Legacy, book.Active));
        Assert.Equal(("en", null, new DateTime(2026, 2, 28)), (archive.Locale, archive.Location, archive.UpdatedAt));
        // The size is a text: the bytes of all listed files added up, written without regard to
        // the culture of the machine.
        Assert.Equal(_sources.Files.Sum(file => _sources.ReadFile(file).Length).ToString(CultureInfo.InvariantCulture), archive.Size);
        Assert.Equal([("en", "covers/7-en.png", null), ("de", "covers/7-de.png", null)],
            book.Covers!.Select(cover => (cover.Locale, cover.Key, cover.Location)));
        var shelf = Assert.Single(catalogue.StoreCollections!);
        Assert.Equal((3, "Small books", 7), (shelf.ID, shelf.Name, Assert.Single(shelf.Projects!).ID));
    }

    [Fact]
    public void There_is_a_cover_for_each_language_that_the_book_still_has()
    {
        Assert.True(_sources.Build(new Meadow(_ => { })));
        Assert.Equal(["7-de.png", "7-en.png"], _sources.Covers);

        // The second build goes into the same output folder, so this also shows that the German
        // cover of the first build is taken away.
        _sources.Delete("story.de.txt");
        Assert.True(_sources.Build(new Meadow(_ => { })));
        Assert.Equal(["7-en.png"], _sources.Covers);

        _sources.Delete("cover.svg");
        Assert.False(_sources.Build(new Meadow(_ => { })));
        Assert.Contains("small-book: there is no cover: draw content/books/small-book/cover.svg", Assert.Single(_sources.Told));
    }

    [Theory]
    [InlineData("Owl", 530, 160)]
    [InlineData("The Egg That Rolled Away", 440, 150)]
    [InlineData("Grandmother’s Jumping Jaguar", 290, 280)]
    [InlineData("Überraschungsgäste", 530, 160)]
    public void A_title_fills_its_place_on_the_cover_and_stays_there(string words, float width, float height)
    {
        var title = new CoverTitle { Middle = (300, 200), Width = width, Height = height };

        var letters = new TitleLayout().Place(words.Split(' '), title).ConvertAll(letter => letter.Shape.TightBounds);
        var all = letters.Aggregate(SKRect.Union);

        // One shape for each letter and none for a space: "The Egg That Rolled Away" has to give
        // 20.
        Assert.Equal(words.Count(letter => letter != ' '), letters.Count);
        // The tighter direction counts. For 530 by 160, the title must reach 424 in width or 128
        // in height, and may exceed neither 556.5 nor 168.
        Assert.InRange(Math.Max(all.Width / width, all.Height / height), 0.8f, 1.05f);
        Assert.Equal((300, 200), (MathF.Round(all.MidX), MathF.Round(all.MidY)));
    }

    [Fact]
    public void A_book_that_was_changed_has_a_new_edition()
    {
        // A shallow clone lacks older commits. Without git the answer is empty, which isn't
        // "false" either, so the test is skipped then too.
        Assert.SkipUnless(Git("rev-parse", "--is-shallow-repository") == "false", "The history of the sources isn't here");

        Assert.All(WrittenBooks.All, book =>
        {
            // The newest commit comes first. The path starts with ":/", the root of the
            // repository, because git runs in the folder of the test binaries.
            var days = Git("log", "--format=%as", "--", $":/content/books/{book.Name}").Split('\n');
            // The commit that brought it tells nothing: all sources may have been taken over from elsewhere.
            if (days is [var day, _, ..])
                Assert.True(DateOnly.Parse(day, CultureInfo.InvariantCulture) <= book.Edition,
                    $"{book.Name} was changed on {day}: make that its Edition");
        });
    }

    /// <summary>Empty where there is no repository.</summary>
    private static string Git(params string[] order)
    {
        try
        {
            using var git = Process.Start(new ProcessStartInfo("git", order)
            {
                WorkingDirectory = AppContext.BaseDirectory,
                RedirectStandardOutput = true,
                RedirectStandardError = true,
            })!;
            // Errors of git go to the other stream, so a failed order gives an empty text here,
            // just as a git that can't be started does below.
            return git.StandardOutput.ReadToEnd().Trim();
        }
        catch (Win32Exception)
        {
            return "";
        }
    }
}
