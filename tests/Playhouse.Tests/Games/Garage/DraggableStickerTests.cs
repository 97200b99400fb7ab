using Playhouse.Games.Garage;
using Playhouse.Tests.Painting;

namespace Playhouse.Tests.Games.Garage;

public sealed class DraggableStickerTests
{
    [Theory]
    [InlineData("star", "below the vehicle")]
    [InlineData("StarLage", "anywhere")]
    public void It_finds_the_painter_where_it_is_let_go(string key, string painter)
    {
        using var rig = new PaintRig();
        var root = rig.Host.Root;
        var vehicle = root.Add("Boat", new BoxCollider { Size = (2, 1) });
        vehicle.Tag = "Boat";
        if (painter == "below the vehicle")
            rig.Paint.SceneObject.SetParent(vehicle);
        var picture = PaintRig.Plain(PaintRig.Red, 2, 2);
        root.Add("Sticker", at: (5, 3), new SpriteRenderer { Sprite = picture }, new BoxCollider { Size = (1, 1) },
            new DraggableSticker { key = key, stickerTexture = picture, _vehicleTag = "Boat" });

        rig.Driver.Play(0.1f);
        rig.Driver.Drag("Sticker", rig.At(100, -50));
        Assert.Equal("99,49 100,49 99,50 100,50", rig.Painted);
        rig.Driver.Play(0.6f);
        Assert.Null(Scenes.Find("Sticker"));
    }
}
