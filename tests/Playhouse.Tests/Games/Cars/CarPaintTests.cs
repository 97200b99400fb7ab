/*
 * Checks the texture that a car is painted on: making it must not change the picture, paint must
 * show, and it must follow the car through scenes and be freed with it. Pictures are compared
 * pixel by pixel, so MakeCar switches off whatever would move the car between two of them.
 * SetMainTexture has to be called before MainTexture is painted.
 */
using Director;
using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

/// <summary>
/// xUnit runs tests of one collection one after the other, so these do not run beside the
/// MeadowTests.
/// </summary>
[Collection(nameof(MeadowTests))]
public sealed class CarPaintTests : IDisposable
{
    private readonly Show _show = new("ScreensTrial");

    public CarPaintTests()
    {
        CarScenes.Register();
        Content.Load("cars");
        _show.Frame();
    }

    public void Dispose() => _show.Dispose();

    [Theory]
    [InlineData("Taxi")]
    [InlineData("TigerTruck")]
    public void Ready_for_paint_a_car_looks_as_before_and_then_shows_each_stroke(string name)
    {
        var view = MakeCar(name);
        _show.Frame();
        var before = Screen.TakeScreenshot();

        view.SetMainTexture();
        _show.Frame();
        Assert.True(before.Pixels.SequenceEqual(Screen.TakeScreenshot().Pixels));

        view.MainTexture!.Fill(new Color32(255, 0, 0));
        _show.Frame();
        Assert.False(before.Pixels.SequenceEqual(Screen.TakeScreenshot().Pixels));
    }

    [Fact]
    public void The_paint_comes_along_into_races_and_goes_with_the_car()
    {
        var view = MakeCar("Snail");
        view.SetMainTexture();
        view.MainTexture!.Fill(new Color32(255, 0, 0));
        // Collects the textures met on the way. The set counts one that is shown again only once.
        var textures = new HashSet<Texture> { view.MainTexture, view.FirstLoadTexture! };
        var size = view.BodySprite.Sprite!.Size;

        foreach (var scene in (string[])["City", "Garage_Standart", "City", "Garage_Standart", "City"])
        {
            _show.ComeTo(scene);
            var shown = view.BodySprite.Sprite.Texture;
            textures.Add(shown);
            // Only the race scene shows a texture with mipmaps, and the sprite keeps its size in
            // both.
            Assert.Equal((size, scene == "City"), (view.BodySprite.Sprite.Size, shown.Mipmaps));
            Assert.Equal(new Color32(255, 0, 0), Bitmap.Of(shown)[shown.Width / 2, shown.Height / 2]);
        }
        view.SceneObject.Destroy();
        _show.Frame();

        // With a new texture at each of the five visits there would be seven, so some must be used
        // again.
        Assert.Equal(5, textures.Count);
        Assert.All(textures, texture => Assert.True(texture.IsGone));
    }

    /// <summary>One that stands still.</summary>
    private static CarView MakeCar(string name)
    {
        // Made asleep, so that its parts are switched off before the car enters the scene and
        // starts to run.
        var car = Templates.Find($"Cars/{name}")!.MakeAsleep();
        foreach (var body in car.GetAllBelow<Body>())
            body.Enabled = false;
        foreach (var smoke in car.GetAllBelow<ParticleEmitter>())
            smoke.SceneObject.Active = false;
        car.Get<CarWheel>()!.Enabled = false;
        car.Get<Animator>()!.Enabled = false;
        Scenes.Active.Root.Add(car).MakePermanent();
        return car.Get<CarView>()!;
    }
}
