/*
 * Opens the room where Pip's cap hangs, Grandma Seal sneezes behind a window, and a parcel hands
 * out rewards. DirectFurniture must come before DirectNextDoor, because it returns the movements
 * that each sneeze sets off. The Toys score decides what calls for attention: the cap while it is
 * 0, the parcel while it is more. A touch on the parcel only asks the app for a sticker; the score
 * goes down when the app calls back.
 */
namespace Books.PipFetchesTheColors;

/// <summary>Pip at home. Grandma Seal sneezes next door. The app hangs a board for stickers over the drawing on the wall.</summary>
internal sealed class Igloo : PolarPage
{
    /// <summary>Who looks out of the parcel while there is nothing else in it.</summary>
    private static readonly (string Name, float Scale, float Up)[] _guests =
        [("lemming", 0.7f, 0.7f), ("bun", 0.6f, 0.95f), ("drawn-star", 0.8f, 1.2f)];

    protected internal override string Title => "Start Scene";

    protected override void Direct()
    {
        Open();
        DirectDrawing();
        var rattle = DirectFurniture();
        DirectParcel();
        DirectNextDoor(rattle);

        Put("hook", at: (-5.35f, 3.75f), scale: 0.7f);
        Shadow((-5.3f, -2.3f), 3);
        var pip = PutPip(at: (-5.3f, -2.3f), scale: 0.57f);
        // Pip wears a cap of his own that is hidden while the other hangs on the hook. Both have
        // the scale 0.57, so the change from one to the other isn't seen.
        pip["cap"].Hidden();
        var cap = Put("hung-cap", at: (-5.25f, 2.72f), scale: 0.57f, turn: 6);
        var tip = TipAfterRest();
        // The parcel comes first.
        Wait(1).Then(Is(Toys, 0).More(tip.Off));
        var on = Together(Hide(cap, 0), Show(pip["cap"], 0), Play("pip-hurray"), Laugh(pip), Flap(pip));
        var show = Gesture(0, (-5.55f, 2.4f));
        // The cap straightens in 0.4 seconds and arrives after 0.45, so it is already upright when
        // it is replaced by the one on Pip's head.
        Tap(cap, "swish-down", bounce: 0.06f).With(
            tip.Off, show.Off, TurnTo(cap, 0, 0.4f), Move(cap, (-5.25f, 1.62f), 0.45f, Ease.InQuad).Then(on));
        Beckon(cap, after: 5, by: Is(Toys, 0).Yes(show));
    }

    /// <summary>Pip has scratched it into the wall: two friends under the polar lights. A touch shows how he means it.</summary>
    private void DirectDrawing()
    {
        var drawing = Put("wall-drawing", at: (0.25f, 2.3f), scale: 1.3f);
        // The zone lies over the whole drawing, so a touch on the bare wall between the friends
        // counts too. It has the same middle as the drawing and must be moved along with it.
        Tap(TapZone("Drawing", at: (0.25f, 2.3f), width: 7.6f, height: 4.4f), "light-sing", bounce: 0).With(
            Briefly(drawing["lights.bright"], drawing["lights.plain"], 2.4f), MoveBy(drawing["sky"], 0, 0.16f, 0.4f).AndBack(),
            Turn(drawing["friends"], 5, 0.3f).AndBack());
    }

    /// <summary>Grandma Seal sneezes now and then, and whenever somebody looks in on her. Nothing stays in its place then.</summary>
    private void DirectNextDoor(Order[] rattle)
    {
        // Positions inside the window count from its middle, so the seal at x 0 is centered in it,
        // and what reaches past the edge is cut off.
        var opening = Window("Next-door", at: (6.9f, 1.7f), width: 1.83f, height: 1.65f);
        var seal = Put("grandma-seal", at: (0, -2.1f), scale: 0.335f, inside: opening).Clipped();
        Blink(seal["lids.closed"], every: 4.1f);
        Put("seal-window", at: (6.9f, 1.7f), scale: 0.99f);
        var snow = Put("roof-snow", at: (6.9f, 2.84f), scale: 0.78f);
        Put("window-frame", at: (6.9f, 1.95f), scale: 0.87f);

        var burst = Together([
            Change(seal["mouth.open"]), Change(seal["lids.closed"]),
            MoveBy(snow, 0, 0.4f, 0.16f, Ease.OutQuad).AndBack(), Turn(snow, 10, 0.2f).AndBack(), .. rattle]);
        // She draws in her breath first; the burst follows at 0.6 seconds and shakes the room. At
        // 1.7 seconds her smile and open eyes are restored, which the burst itself doesn't do.
        var sneeze = Together(
            Play("seal-hatchoo"), Change(seal["mouth.o"]), Turn(seal["head"], 12, 0.55f).AndBack(0.1f),
            Wait(0.6f).Then(burst), Wait(1.7f).Then(Change(seal["mouth.smile"]), Change(seal["lids.open"])));
        Wait(0.8f).Then(sneeze);
        Tap(TapZone("Look-in", at: (6.9f, 1.9f), size: 2.8f), bounce: 0).With(sneeze);
    }

    /// <summary>Returns how everything rattles.</summary>
    private Order[] DirectFurniture()
    {
        var light = Put("lamp-light", at: (-0.7f, -1.2f), scale: 0.75f).Breathe(0.05f, 1.1f);
        Shadow((-0.7f, -2.02f), 1.5f);
        var lamp = Put("lamp", at: (-0.7f, -2), scale: 0.85f);
        lamp.Answers("bell", Together(Turn(lamp, 16, 0.4f).AndBack(), Resize(light, 1.3f, 0.5f).AndBack()));

        var hole = Put("hole", at: (-2.75f, -1.2f), scale: 0.72f);
        var doorway = Window("Hole", at: (-2.75f, -0.77f), width: 0.76f, height: 0.85f);
        var lemming = Put("lemming", at: (0, -1.55f), scale: 0.62f, inside: doorway).Clipped();
        Blink(lemming["lids.closed"], every: 2.7f);
        // The opening reaches only 0.425 below its middle. At -1.55 the lemming is out of sight,
        // at -0.48 it looks out, and the -0.9 used every 11 seconds shows less of it.
        var peep = Move(lemming, (0, -0.48f), 0.25f, Ease.OutQuad);
        var hide = Move(lemming, (0, -1.55f), 0.2f);
        Tap((Thing[])[hole, lemming], "hop", bounce: 0).With(ByTurns(peep, hide).Forever());
        Every(11, OneByOne(Move(lemming, (0, -0.9f), 0.3f), Wait(1.2f), Move(lemming, (0, -1.55f), 0.3f)));

        foreach (var (x, width) in ((float, float)[])[(-7.6f, 2.6f), (-8.85f, 1.7f), (7.1f, 5.4f), (3.55f, 2.4f)])
            Shadow((x, -2.25f), width);
        var stove = Put("stove", at: (-7.6f, -2.1f), scale: 0.72f);
        stove["fire"].Breathe(0.09f, 0.3f);
        Tap(stove["fire"], "fire", bounce: 0).With(Resize(stove["fire"], 1.35f, 0.2f).AndBack());
        var (kettle, lid) = (stove["kettle"], stove["lid"]);
        // Kept by itself because it is used twice: repeated for 0.7 seconds when the kettle is
        // touched, and once in every sneeze.
        var hop = MoveBy(lid, 0, 0.22f, 0.12f).AndBack();
        var steam = Put("steam", scale: 0.3f).Hidden();
        var puff = Fly(steam, from: (-7.15f, 0.9f), to: (-6.4f, 2.6f), seconds: 1.3f);
        Every(5, puff);
        Tap(kettle, "slide-whistle-up", bounce: 0.06f).With(For(0.7f, hop), puff, Turn(kettle, 5, 0.1f).AndBack());

        var boots = Put("boots", at: (-8.85f, -2.4f), scale: 0.62f);
        boots.Answers("hop", OneByOne(
            MoveBy(boots["boot-near"], 0, 0.5f, 0.14f).AndBack(), MoveBy(boots["boot-far"], 0, 0.5f, 0.14f).AndBack()));

        var bed = Put("bed", at: (7.1f, -2.2f), scale: 0.92f);
        var toy = bed["toy"];
        toy.Answers("sleeper-c", MoveBy(toy, 0, 0.7f, 0.3f).AndBack(), Turn(toy, 360, 0.7f));
        var (quilt, toes) = (bed["quilt"], bed["toes"]);
        var wriggle = For(0.8f, Turn(quilt, 2.5f, 0.1f).AndBack());
        quilt.Answers("rustle",
            Together(wriggle, MoveBy(toes, 0, 0.5f, 0.2f, Ease.OutQuad).AndBack(1), For(1.1f, Turn(toes, 9, 0.12f).AndBack())),
            Together(wriggle, Resize(quilt, 1.07f, 0.25f).AndBack(), MoveBy(toy, 0, 0.3f, 0.15f).AndBack()));
        // These are not started here. They become part of the burst next door, so whatever is
        // added to the list rattles at each sneeze.
        return [Turn(lamp, -14, 0.35f).AndBack(), hop, Turn(boots, 6, 0.1f).AndBack(), MoveBy(toy, 0, 0.3f, 0.15f).AndBack()];
    }

    /// <summary>The app gives a sticker for each finished toy, and calls when the child has taken it.</summary>
    private void DirectParcel()
    {
        var host = PutHost();
        // All guests wait hidden at the same spot by the parcel, and differ in how far they must
        // rise to be seen.
        var guests = Array.ConvertAll(_guests, guest => Put(guest.Name, at: (3.7f, -2.1f), scale: guest.Scale).Hidden());
        var parcel = Put("parcel", at: (3.6f, -2.4f), scale: 0.68f);
        var lid = parcel["lid"];
        var show = Gesture(0, (3.75f, -1.6f));
        // It slides down the side: above hangs the board.
        var open = Together(Turn(lid, 53, 0.25f, Ease.OutQuad).AndBack(0.9f), MoveBy(lid, -1.6f, -1.4f, 0.25f, Ease.OutQuad).AndBack(0.9f));
        // With no toy waiting, the guests look out in turn. Otherwise the app is asked for the
        // reward, and Toys is left as it is: lowering it here as well would take two toys for one
        // sticker.
        Tap(parcel, "pop-small").With(show.Off, open, Is(Toys, 0)
            .Yes(ByTurns([.. guests.Select((guest, i) => LookOut(guest, _guests[i].Up))]).Forever())
            .More(Feast((3.55f, -0.8f)), Play("star"), CallApp("RecieveMessage", "method=rewardWithNewStickers", host)));
        // The parcel stirs by itself only while a reward is waiting, and the score is looked at
        // anew every 2.5 seconds.
        Every(2.5f, Is(Toys, 0).More(Turn(lid, 10, 0.2f).AndBack(), MoveBy(parcel, 0, 0.22f, 0.18f).AndBack()));

        // A touch ends it, so the next reward begins it anew.
        var beckon = Beckon(parcel, after: 5, by: Is(Toys, 0).More(show));
        AtTheStart(beckon);
        // If two toys were waiting, one is left after the call, and the hand beckons again for it.
        // At 0 the condition inside the beckoning keeps the hand away.
        WhenAppCalls("DecrementSticker", Lower(Toys), beckon);
    }

    /// <summary>
    /// The lemming rises from -2.1 to -1.4, stays for 0.6 seconds and sinks again. It is hidden
    /// only once it is back at its own place, after 1.05 seconds in all, ready for its next turn.
    /// </summary>
    private Order LookOut(Thing guest, float up) => OneByOne(
        Move(guest, (guest.At.X, guest.At.Y + up), 0.25f, Ease.OutQuad).With(Show(guest, 0.1f)),
        Wait(0.6f).With(Turn(guest, 9, 0.2f).AndBack()), Move(guest, guest, 0.2f), Hide(guest, 0));
}
