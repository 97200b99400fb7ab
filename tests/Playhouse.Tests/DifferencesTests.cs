using Director;

namespace Playhouse.Tests;

public sealed class DifferencesTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("differences-").FullName;

    private string Before => Path.Combine(_folder, "before");

    private string After => Path.Combine(_folder, "after");

    private string Sheet => Path.Combine(_folder, "sheets", "sheet.png");

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void The_most_different_pictures_come_first_and_specks_do_not_count()
    {
        Draw(Before, ("Gone", 0), ("Robot", 0), ("Scenes/Cars/City", 0), ("Speck", 0));
        Draw(After, ("New", 0), ("Robot", 40), ("Scenes/Cars/City", 150), ("Speck", 4));

        var differences = new Differences(Before, After);

        Assert.Equal([Path.Combine("Scenes", "Cars", "City.png"), "Robot.png"], differences.Changed.Select(static picture => picture.Name));
        Assert.Equal(["Gone.png"], differences.OnlyBefore);
        Assert.Equal(["New.png"], differences.OnlyAfter);
    }

    [Fact]
    public void What_a_sheet_has_no_room_for_comes_on_the_next()
    {
        var names = Enumerable.Range(0, 11).Select(static number => $"Scene {number}").ToArray();
        Draw(Before, Array.ConvertAll(names, static name => (name, 0)));
        Draw(After, Array.ConvertAll(names, static name => (name, 100)));

        Differences.Tell(Before, After, Sheet);

        var sheets = Directory.GetFiles(Path.GetDirectoryName(Sheet)!).Select(Path.GetFileName);
        Assert.Equal(["sheet-2.png", "sheet.png"], sheets.Order(StringComparer.Ordinal));
    }

    /// <summary>Black pictures, each with a white square as wide as its number tells.</summary>
    private static void Draw(string folder, params (string Name, int Width)[] pictures)
    {
        foreach (var (name, width) in pictures)
        {
            var picture = new Bitmap(480, 270);
            for (var x = 0; x < width; x++)
                for (var y = 0; y < width; y++)
                    picture[x, y] = Color.White;
            SafeFile.Write(Path.Combine(folder, name + ".png"), PictureFile.ToPng(picture));
        }
    }
}
