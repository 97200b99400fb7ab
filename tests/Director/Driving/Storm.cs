using Stage;

namespace Director;

/// <summary>
/// Fingers all over the picture, as several small children play: quick, several at once, half of the time on something
/// that answers, and now and then the hand wipes off the screen or spins the mouse wheel. None comes down in the
/// <see cref="Corner"/>, or they would soon have left.
/// </summary>
internal sealed class Storm(Action<PointerInput> send, int seed)
{
    private const int Fingers = 4;

    private readonly Random _chance = new(seed);
    private readonly Vector2?[] _held = new Vector2?[Fingers];

    public void Next()
    {
        var finger = _chance.Next(Fingers);
        if (_chance.Next(25) == 0)
            send(new PointerInput(PointerInputKind.Wheel, 0, _held[0] ?? SomePlace(), Wheel: (0, _chance.Next(-3, 4))));
        else if (_held[finger] is not { } from)
            Send(PointerInputKind.Down, finger, SomePlace());
        else if (_chance.Next(3) == 0)
            Send(_chance.Next(8) == 0 ? PointerInputKind.Cancel : PointerInputKind.Up, finger, from);
        else
            Send(PointerInputKind.Move, finger, _chance.Next(4) == 0 ? SomePlace() : from + Way());
    }

    private void Send(PointerInputKind kind, int finger, Vector2 at)
    {
        at = new Vector2(Calc.Clamp(at.X, 0, Screen.Width - 1), Calc.Clamp(at.Y, 0, Screen.Height - 1));
        _held[finger] = kind is PointerInputKind.Down or PointerInputKind.Move ? at : null;
        send(new PointerInput(kind, finger, at));
    }

    private Vector2 Way() => (_chance.Next(-200, 201), _chance.Next(-200, 201));

    private Vector2 SomePlace()
    {
        var answering = Scenes.FindAll<IPointerHandler>();
        if (answering.Count > 0 && _chance.Next(2) == 0)
        {
            var thing = ((Component)answering[_chance.Next(answering.Count)]).SceneObject;
            if (Place.Of(thing) is { } place && !Corner.Contains(place))
                return place;
        }
        Vector2 anywhere = (_chance.Next((int)Screen.Width), _chance.Next((int)Screen.Height));
        return Corner.Contains(anywhere) ? SomePlace() : anywhere;
    }
}
