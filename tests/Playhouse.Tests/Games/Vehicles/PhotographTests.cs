/*
 * Checks the photo overlay: a flash covers the moment when the picture is taken, then a card
 * slides in from below. The constructor places one overlay beside a camera and runs a frame, and
 * each test then steps through time and looks at the card, the flash and the layer behind.
 * Photograph.instance is shared, so one test makes sure that a second overlay does not replace the
 * first.
 */
using Playhouse.Games.Vehicles;

namespace Playhouse.Tests.Games.Vehicles;

public sealed class PhotographTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Photograph _photograph;

    public PhotographTests()
    {
        _host.Root.Add("Camera", new Camera());
        _photograph = _host.Root.Add(PhotoOverlay.Make(from: Color.Black, to: Color.White, "photo-ribbon")).Get<Photograph>()!;
        _host.Frame();
    }

    private float CardHeight => _photograph._photo.AnchoredPosition.Y;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void The_photo_slides_in_behind_a_flash_and_stays()
    {
        _photograph.ShowPhoto(delay: 1, hold: 2);
        _host.Play(0.95f);
        Assert.Null(_photograph._image.Texture);
        // At 1.1 s the delay of 1 s is just over: the picture exists, the flash is nearly opaque
        // and the card is still far below.
        _host.Play(0.15f);
        var picture = _photograph._image.Texture!;
        Assert.Equal((1, 1024, 768), (MathF.Round(_photograph._flash.Color.A), picture.Width, picture.Height));
        Assert.True(CardHeight < -700);
        _host.Play(1);
        Assert.Equal((0, false), (CardHeight, _photograph._flash.SceneObject.Active));
        Assert.InRange(_photograph._backlayer.Color.R, 0, 0.2f);
        // After 7.1 s the hold of 2 s is long past, yet the card stays. What has changed is the
        // layer behind it, from nearly black to white.
        _host.Play(5);
        Assert.Equal((0, Color.White), (CardHeight, _photograph._backlayer.Color));
    }

    [Fact]
    public void What_follows_the_photo_runs_once_and_each_photo_takes_the_place_of_the_last()
    {
        var (outs, first) = (0, default(Texture));
        _photograph.SetOnOutAction(() => outs++);
        for (var i = 0; i < 2; i++)
        {
            _photograph.TakePhoto(delay: 0, hold: 1);
            _host.Play(0.1f);
            // Only the first round's texture is kept, to see that the second photo destroys it.
            first ??= _photograph._image.Texture;
            _host.Play(4);
            Assert.False(_photograph._photo.SceneObject.Active);
        }
        // Two photos were taken but the action ran once: it is dropped after its first use and has
        // to be set again for another photo.
        Assert.Equal(1, outs);
        Assert.True(first!.IsGone);
        Assert.Same(_photograph, Photograph.instance);
    }

    [Fact]
    public void A_flash_hides_what_changes_even_while_another_fades()
    {
        _photograph.Flash();
        _host.Play(0.35f);
        var isHidden = false;
        // The action notes how the flash looks at the moment it runs. It must be fully opaque
        // then, or the change behind it would be seen, even though an earlier flash is still
        // fading.
        _photograph.Flash(() => isHidden = _photograph._flash.SceneObject.Active && _photograph._flash.Color.A == 1);

        _host.Play(0.15f);
        Assert.True(isHidden);
        _host.Play(0.4f);
        Assert.False(_photograph._flash.SceneObject.Active);
    }

    [Fact]
    public void A_second_one_goes_unseen()
    {
        var second = _host.Root.Add(PhotoOverlay.Make(from: Color.Black, to: Color.White, "photo-waves"));
        // With one overlay in place, the second has no images below it even before the frame that
        // removes it.
        Assert.Null(second.GetBelow<Image>());

        _host.Frame();
        Assert.Null(second.Alive());
        Assert.Same(_photograph, Photograph.instance);
    }
}
