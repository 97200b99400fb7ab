using Director;

namespace Playhouse.Tests;

// Only one window at a time.
[Collection(nameof(MeadowTests))]
public sealed class DrummingTests
{
    /// <summary>A finger that slides off what it has pressed, which is no tap.</summary>
    private const string Slip = "press 450 345, move 620 540, release, ";

    /// <summary>Two fingers rub a touchpad.</summary>
    private const string Rub = "wheel 600 850 5, wait 0.1, wheel 600 850 -5, wait 0.1, ";

    /// <param name="way">Steps that lead to what changes much of the picture.</param>
    [Theory]
    [InlineData("Q2A_Menu", "wait 1", "drum 1.5 7 Disc")]
    [InlineData("Nook", "wait 1", "drum 1.5 7 Lamp")]
    [InlineData("PaintPicture", "tap 1730 390, wait 0.3, tap 600 900, wait 0.5", "drum 1.5 7 Undo Redo")]
    [InlineData("PaintPicture", "tap 1730 390, wait 0.5", "drum 1.5 8 600 900 Undo")]
    [InlineData("PaintPicture", "tap 1730 390, wait 0.5", "drum 1.5 14 600 900 1860 660 600 900 1860 420")]
    [InlineData("PaintPicture", "tap 1730 390, wait 0.5", "drum 1.5 14 600 900 1860 660 600 900 Undo 1860 420")]
    [InlineData("PaintPicture", "tap 1730 390, wait 0.5", "drum 2.5 14 600 900 Undo 600 900 Photo")]
    [InlineData("ColoringByCodePicture", "wait 2, tap 720 120, wait 0.5, drum 0.5 4 1290 645, wait 2.5", "drum 1.5 7 1290 645 1710 585")]
    [InlineData("planes/Planes", "wait 5, tap 960 700, wait 3, press 1800 560, wait 3, release", "drum 1.5 6 1725 195 125 125")]
    [InlineData("Crystals", "wait 3", "drum 1.5 8 340 220")]
    [InlineData("Potions", "wait 3", Slip + Slip + Slip + Slip + Slip + "wait 0.1")]
    [InlineData("MagicSchool", "wait 5", Rub + Rub + Rub + Rub + Rub + "wait 0.1")]
    public void No_child_can_make_the_picture_flash_harmfully(string scene, string way, string hands)
    {
        using var show = new Show(scene);
        Play(way);

        show.WatchFlashes(Path.Combine(AppContext.BaseDirectory, "flashes", $"{Path.GetFileName(scene)}.png"));
        Play(hands);

        Assert.Empty(show.Errors);

        void Play(string steps)
        {
            foreach (var step in steps.Split(','))
                new Script(show).Play(step);
        }
    }
}
