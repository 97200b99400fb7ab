/*
 * Checks the paint on a vehicle from its first texture to its removal, and how a garage attaches
 * its painting tools. VehicleView keeps one texture to paint on and one with the first look, and
 * the tests follow which of them are replaced or destroyed. The garage tests build a paint
 * department, a holder with the vehicle and a KitePainting that joins them in the first frame.
 * Signals then hide and show the paint surface.
 */
using Playhouse.Games.Garage;
using Playhouse.Games.Vehicles;
using Playhouse.Painting;
using Playhouse.Shell;
using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Tests.Games.Vehicles;

/// <summary>The body that a child paints, and how a garage readies it.</summary>
public sealed class PaintedVehicleTests : IDisposable
{
    private static readonly Color32 _red = new(255, 0, 0);
    private static readonly Color32 _white = new(255, 255, 255);

    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_paint_stays_on_at_each_visit_and_the_first_look_is_kept(bool hasBodyOfItsOwn)
    {
        var view = MakeVehicle(hasBodyOfItsOwn);
        // The first call gives the view a texture of its own, and the second one makes a new
        // texture with the paint carried over. The one before it is destroyed, so nobody may hold
        // on to MainTexture across a call.
        view.SetMainTexture();
        var first = view.MainTexture!;
        first.Fill(_red);
        view.SetMainTexture();

        Assert.Equal((_red, _white), (view.MainTexture![0, 0], view.FirstLoadTexture![0, 0]));
        Assert.Equal((view.MainTexture, true), (view.BodySprite.Sprite!.Texture, first.IsGone));

        // These two textures belong to the view and must go with it, or each vehicle would leave
        // its bitmaps behind.
        Bitmap[] own = [view.MainTexture, view.FirstLoadTexture];
        view.SceneObject.DestroyNow();
        Assert.All(own, picture => Assert.True(picture.IsGone));
    }

    [Fact]
    public void What_a_garage_puts_on_a_vehicle_stays_there()
    {
        var view = MakeVehicle();
        var paint = view.SceneObject.Add("Paint surface", new MagicPaint());
        view.SceneObject.Add(new SpongeTrigger());
        // The garage is the place where things stay: as the next scene begins to load, the paint
        // surface and the sponge trigger are taken off, while the vehicle itself lives on.
        SceneTransition.OnSceneLoadBegin("Elsewhere");
        _host.Frame();
        Assert.Equal((null, null), (paint.Alive(), view.Get<SpongeTrigger>()));
        Assert.NotNull(view.Alive());
    }

    [Fact]
    public void A_garage_lays_its_painter_on_the_vehicle_and_hides_it_under_screens()
    {
        var view = MakeVehicle();
        var paint = AddPaintDepartment();
        _host.Root.Add("Holder", new KiteData { Kite = view });
        _host.Root.Add("Garage", new KitePainting());
        _host.Frame();
        // The surface becomes a child of the body, so it moves along with the vehicle, and the
        // painter draws on the very texture that the body shows.
        Assert.Equal(
            (view.BodySprite.SceneObject, (0, 3), view.MainTexture),
            (paint.Parent, view.Transform.Position, paint.Get<MagicPaint>()!._PaintTexture));

        Signals.Get<ScreenShowedSignal>().Dispatch();
        Assert.False(paint.Active);
        // The surface returns with the signal that the last screen is hidden, so one screen
        // closing over another is not enough.
        Signals.Get<LastActiveScreenHidedSignal>().Dispatch();
        Assert.True(paint.Active);
    }

    [Fact]
    public void A_garage_without_a_vehicle_tells_so_and_stands()
    {
        // Without a holder SetVehicleView returns null. The garage then reports its own name and
        // leaves the surface under Paint, where it was.
        var paint = AddPaintDepartment();
        _host.Root.Add("Garage", new KitePainting());
        _host.Frame();
        Assert.Contains("Vehicle is null in Garage", _host.Errors);
        Assert.Equal("Paint", paint.Parent!.Name);
    }

    /// <summary>
    /// With a body of its own the renderer sits on the vehicle object and _bodySprite stays null,
    /// so the view has to find it there. Otherwise the body is a child that the view is given.
    /// </summary>
    private VehicleView MakeVehicle(bool hasBodyOfItsOwn = false)
    {
        var picture = new Bitmap(8, 6);
        picture.Fill(_white);
        var body = new SpriteRenderer { Sprite = new Sprite(picture) };
        var vehicle = _host.Root.Add("Kite");
        if (hasBodyOfItsOwn)
            vehicle.Add(body);
        else
            vehicle.Add("Body", body);
        return vehicle.Add(new VehicleView { _bodySprite = hasBodyOfItsOwn ? null : body });
    }

    private SceneObject AddPaintDepartment()
    {
        var painter = new MagicPaint();
        var department = new PaintDepartment { magicPaint = painter };
        // The surface is a child of the department's object, so paintCarMesh can be set only after
        // the department has been added. It carries the same painter that magicPaint refers to.
        department.paintCarMesh = _host.Root.Add("Paint", department).Add("Paint surface", new MeshRenderer(), new MeshCollider(), painter);
        return department.paintCarMesh;
    }

    private sealed class KiteData : VehicleData<KiteData>
    {
        public VehicleView? Kite { get; init; }

        protected override string SelectionScene => "Meadow";

        protected override string RaceScene => "Sky";
    }

    private sealed class KitePainting : PaintingInitializator<KiteData>
    {
        protected override VehicleView? SetVehicleView() => vehicleData?.Kite;

        /// <summary>
        /// The vehicle is used without a null check, so this may run only once SetVehicleView has
        /// found one.
        /// </summary>
        protected override void SetupVehicle() => currentVehicleView!.Transform.Position = (0, 3);
    }
}
