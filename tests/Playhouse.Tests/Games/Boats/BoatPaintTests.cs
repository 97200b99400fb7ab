using Director;
using Playhouse.Games.Boats;
using Playhouse.Games.Garage;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Boats;

// Only one window at a time.
[Collection(nameof(MeadowTests))]
public sealed class BoatPaintTests : IDisposable
{
    /// <summary>On a plain part of the hull, with room for a sticker around it.</summary>
    private static readonly Vector2 _place = (680, 370);

    private readonly Show _show = new(BoatScenes.Boathouse);

    public BoatPaintTests() => _show.Play(0.5f);

    private static BoatView Boat => BoatData.instance!.CurrentBoatView!;

    private static bool IsClean => Boat.MainTexture!.Pixels.SequenceEqual(Boat.FirstLoadTexture!.Pixels);

    public void Dispose()
    {
        _show.Dispose();
        Assert.Empty(_show.Errors);
    }

    [Fact]
    public void Paint_of_the_tapped_color_lands_under_the_finger_and_on_the_hull_alone()
    {
        _show.Tap("Color4");
        _show.Drag((300, 200), _place);
        _show.Tap(_place);
        Assert.Equal((Color32)Scenes.Find("Color4")!.Get<ColorPickElement>()!.colorPick.Color, PixelAt(_place));

        var (painted, clean) = (Boat.MainTexture!, Boat.FirstLoadTexture!);
        for (var i = 0; i < painted.Pixels.Length; i++)
            Assert.Equal(clean.Pixels[i].A, painted.Pixels[i].A);
    }

    [Fact]
    public void The_paint_is_on_at_sea_on_the_map_and_at_each_later_visit()
    {
        _show.Tap(_place);
        var paint = Boat.MainTexture!.Pixels.ToArray();
        for (var trip = 0; trip < 3; trip++)
        {
            foreach (var scene in (string[])[BoatScenes.Map, BoatScenes.Sea])
            {
                GoTo(scene);
                using var shown = Bitmap.Of(Boat.BodySprite.Sprite!);
                Assert.True(shown.Width < Boat.MainTexture.Width);
                Assert.Contains(shown.Pixels.ToArray(), pixel => pixel is { R: > 240, G: < 60, B: < 60, A: 255 });
            }
            GoTo(BoatScenes.Boathouse);
            Assert.True(paint.AsSpan().SequenceEqual(Boat.MainTexture!.Pixels));
        }
    }

    [Fact]
    public void A_rubbed_boat_is_clean_and_waits_with_the_race_and_with_the_brush_until_the_finger_is_up()
    {
        _show.Tap(_place);
        Assert.False(IsClean);
        _show.Tap("sponge");
        _show.Press(_place);
        _show.Play(0.2f);
        _show.Release();
        _show.Play(1.5f);
        Assert.False(IsClean);

        _show.Press(_place);
        _show.Play(0.1f);
        _show.Move((1000, 900));
        _show.Play(1.5f);
        Assert.False(Sponge.instance!.foamSponge.IsPlaying);
        _show.Move(_place);
        _show.PlayUntil(() => IsClean, seconds: 1.5f);
        Assert.False(GarageNavigation.instance!.canGoMapScene);
        _show.Play(1);
        Assert.True(GarageNavigation.instance!.canGoMapScene);
        Assert.True(IsClean);

        _show.Release();
        _show.Play(0.2f);
        _show.Tap(_place);
        Assert.False(IsClean);
    }

    [Fact]
    public void A_sticker_sticks_where_it_is_let_go()
    {
        _show.Tap("Next");
        _show.Play(2);
        var sticker = Scenes.FindAll<DragableSticker>().Single(sticker => sticker.type == "Ship");
        // It hovers 100 pixels above the finger.
        _show.Drag(new Place(Camera.Main!.ToScreen(sticker.Transform.Position)), _place - (0, 100));
        _show.Play(0.7f);
        Assert.Equal(Boat.BodySprite.PixelAt(Camera.Main!.ToWorld(_place)), MiddleOfPaint(), (a, b) => Vector2.Distance(a, b) < 12);
    }

    private static Vector2 MiddleOfPaint()
    {
        var (paint, clean) = (Boat.MainTexture!, Boat.FirstLoadTexture!);
        var painted = Enumerable.Range(0, paint.Pixels.Length).Where(i => paint.Pixels[i] != clean.Pixels[i]).ToArray();
        var (xs, ys) = (painted.Select(i => i % paint.Width), painted.Select(i => i / paint.Width));
        return ((xs.Min() + xs.Max()) / 2f, (ys.Min() + ys.Max()) / 2f);
    }

    private static Color32 PixelAt(Vector2 screen)
    {
        var at = Boat.BodySprite.PixelAt(Camera.Main!.ToWorld(screen));
        return Boat.MainTexture![(int)at.X, (int)at.Y];
    }

    private void GoTo(string scene)
    {
        GlobalSceneManager.Instance.LoadSceneWithSceneTransition(scene);
        _show.PlayUntil(() => _show.IsIn(scene));
        _show.Play(0.5f);
    }
}
