/*
 * Builds one cell of the row for a plane model, with two areas in the same place. The first holds
 * the hangar with its gate and the hidden plane; the second, for choosing the plane, starts
 * inactive and carries the paint button. Make gathers all of it in an AirfieldHangar, through
 * which the row reaches the parts.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>Builds a hangar of the airfield with its plane.</summary>
internal static class HangarPlace
{
    /// <summary>From one hangar to the next, in pixels.</summary>
    public const float Distance = 1100;

    private const float Scale = 0.66f;

    // In pixels, from the middle of the picture.
    private static readonly Vector2 _paintButton = (330, -400);
    private const float PaintButtonSize = 150;
    private const float PaintButtonSwell = 22;

    /// <summary>
    /// The clip that wakes the hangar stretches the part of this name, so Make has to rename the
    /// drawing to it.
    /// </summary>
    private const string Drawing = "Drawing";

    /// <summary>The hangar hops as it feels the finger, and its friends are glad. Each world has some of these parts.</summary>
    private static readonly Clip _wakes = new("wakes", 1.2f,
        Stretch(Drawing, (0, 1), (0.08f, 0.94f), (0.22f, 1.05f), (0.38f, 0.98f), (0.5f, 1)),
        Scale("vane", ToAndFro(1.2f, 2, (1, 1), (-1, 1))),
        Lift("hen", ToAndFro(1.2f, 4, 0, 0.16f)),
        Lift("star", ToAndFro(1, 2, 0, 0.25f)),
        Scale("glow", (0, 1), (0.2f, 1.5f), (1.2f, 1)),
        Turn("bobble", ToAndFro(1, 3, -16, 16)),
        Turn("windsock", ToAndFro(1, 4, -18, 18)),
        Turn("wheel", (0, 0), (1.2f, -360)),
        Lift("lizard", ToAndFro(1, 3, 0, 0.12f)),
        Turn("dish", (0, 0), (0.5f, 30), (1.2f, 0)));

    /// <summary>
    /// Rests and Open play the same clip, and the hop lies between them. Wakes leads only to Open,
    /// so when IsActive falls during the hop, the hangar still passes through Open before it rests.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Bool("IsActive")],
        States =
        [
            new("Rests", Hangar.Life) { Transitions = [new("Wakes", "IsActive")] },
            new("Wakes", _wakes) { Transitions = [new("Open")] },
            new("Open", Hangar.Life) { Transitions = [new("Rests", "!IsActive")] },
        ],
    };

    /// <summary>
    /// Shared by the hangar and the choice, so the plane is tapped where the gate was. At 800
    /// pixels in a cell of 1100 it leaves 150 free on each side, and neighbors don't overlap.
    /// </summary>
    private static LayoutRect Place => LayoutRect.At(Alignment.Center, (0, -20), (800, 640));

    /// <param name="index">In the row.</param>
    public static AirfieldHangar Make(PlaneModel model, int index)
    {
        // The cell bears the model's name, which a choice also leaves in
        // MoveScrollTarget.lastSelectedObject.
        var cell = new SceneObject(model.Name, VehicleRow.Place(Distance * index, (Distance, 900)));
        var drawing = Hangar.Make(PlaneWorlds.Of(model.World), Scale);
        drawing.Name = Drawing;
        var plane = ParkedPlane.Make(model);
        var garage = new GarageMenuObject
        {
            gate = RailOf(drawing),
            openedGatePosY = Hangar.GateHeight,
            hero = drawing.Child(Hangar.Inside)!.Add(plane.SceneObject),
            doorOpeningSound = Content.Sound("hangar-open"),
        };
        // The plane stays hidden behind the closed gate at first.
        garage.hero.Active = false;

        var item = new SelectionScrollingPanelItem { platfromIndex = index };
        var foot = cell.Add("Hangar", Place, new PointerArea(), new Button(), new Animator(_machine), item, garage)
            .Add("Foot", at: (0, Airfield.Line * Screen.PixelsPerUnit), new SortingGroup { Order = Airfield.HangarOrder });
        // The cell is laid out in pixels and the drawing in units, so the foot scales up what
        // hangs on it. Its own place is already in pixels.
        foot.Transform.Scale = (Screen.PixelsPerUnit, Screen.PixelsPerUnit, 1);
        foot.Add(drawing);

        var choice = new PlaneListItem { _farewellTime = 1.1f };
        choice._chosen.Add(plane.Hop);
        choice._chosen.Add(() => MoveScrollTarget.lastSelectedObject = model.Name);
        // This gives the choice its SceneObject, on which AddPaintButton below builds, so it must
        // come first.
        var area = cell.Add("Choice", Place, new PointerArea(), choice, new TapGuard());
        // Otherwise this area would lie over the gate in the same place from the start.
        area.Active = false;
        return cell.Add(new AirfieldHangar
        {
            _model = model,
            _item = item,
            _garage = garage,
            _plane = plane,
            _choice = area,
            _paintButton = AddPaintButton(choice),
        });
    }

    /// <summary>Adds a button before the plane, which does what a tap on the plane does.</summary>
    private static ButtonAnimation AddPaintButton(PlaneListItem plane) => plane.SceneObject
        .Add("Invitation", LayoutRect.At(Alignment.Center, _paintButton), new PopInOnEnable(),
            new SortingGroup { Order = Airfield.ButtonOrder })
        .Add("Paint", LayoutRect.At(Alignment.Center, size: (PaintButtonSize, PaintButtonSize)),
            new FigureFrame { Figure = Content.Figure("button-paint-plane") },
            new Button { Clicked = new SceneEvent(plane.OnClick) })
        .Add(new ButtonAnimation { delta = PaintButtonSwell });

    /// <summary>Puts the gate on an object of its own, which slides from 0 upwards.</summary>
    private static Transform RailOf(SceneObject hangar)
    {
        // The rail starts at 0 beside the gate, and the gate keeps its local place under it, so
        // nothing moves on the screen. The garage can then slide the rail from 0 to GateHeight,
        // wherever the gate is drawn.
        var gate = hangar.GetBelow<Figure>()!.Part(Hangar.Gate);
        var rail = gate.Parent!.Add("Rail");
        gate.SetParent(rail, Keep.Local);
        return rail.Transform;
    }
}
