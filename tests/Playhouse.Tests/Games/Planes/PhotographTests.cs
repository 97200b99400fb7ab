using Playhouse.Games.Planes;
using Playhouse.Games.Vehicles;
using Photograph = Playhouse.Games.Planes.Photograph;

namespace Playhouse.Tests.Games.Planes;

public sealed class PhotographTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_picture_of_the_way_slides_in_after_its_delay_and_stays()
    {
        _host.Root.Add("Camera", new Camera());
        var overlay = PhotoOverlay.Make(from: Color.Black, to: Color.White, "photo-clouds");
        var parts = overlay.Get<Playhouse.Games.Vehicles.Photograph>()!;
        var photograph = overlay.Add(new Photograph
        {
            _flash = parts._flash,
            _image = parts._image,
            _photo = parts._photo,
            _backlayer = parts._backlayer,
        });
        _host.Root.Add(overlay);
        _host.Frame();

        photograph.ShowPhoto(delay: 1);
        _host.Play(0.9f);
        Assert.Null(photograph._image.Texture);
        _host.Play(1.3f);
        Assert.Equal((1024, 0f), (photograph._image.Texture!.Width, photograph._photo.AnchoredPosition.Y));
        _host.Play(8);
        Assert.Equal((0f, true), (photograph._photo.AnchoredPosition.Y, photograph._photo.SceneObject.Active));
    }
}
