using Director;

namespace Playhouse.Tests;

// Only one window at a time.
[Collection(nameof(MeadowTests))]
public sealed class DrummingTests
{
    /// <param name="way">Steps that lead to what changes much of the picture.</param>
    [Theory]
    [InlineData("Q2A_Menu", "wait 1", "drum 1.5 7 Disc")]
    [InlineData("Nook", "wait 1", "drum 1.5 7 Lamp")]
    [InlineData("PaintPicture", "tap 1730 390, wait 0.3, tap 600 900, wait 0.5", "drum 1.5 7 Undo Redo")]
    [InlineData("planes/Planes", "wait 5, tap 960 700, wait 3, press 1800 560, wait 3, release", "drum 1.5 6 1725 195 125 125")]
    [InlineData("Crystals", "wait 3", "drum 1.5 8 340 220")]
    public void No_child_can_make_the_picture_flash_harmfully(string scene, string way, string drum)
    {
        using var show = new Show(scene);
        var script = new Script(show);
        foreach (var step in way.Split(','))
            script.Play(step);

        show.WatchFlashes(Path.Combine(AppContext.BaseDirectory, "flashes", $"{Path.GetFileName(scene)}.png"));
        script.Play(drum);

        Assert.Empty(show.Errors);
    }
}
