namespace Stage.Tests;

/// <summary>Fingers for tests. Finger 0 is the mouse.</summary>
internal static class PointerPlay
{
    public static void Send(this TestHost host, PointerInputKind kind, Vector2 at, int finger = 1) =>
        host.Host.Pointers.Enqueue(new PointerInput(kind, finger, at, Wheel: (0, kind == PointerInputKind.Wheel ? 1 : 0)));

    /// <summary>One frame for each step of a way such as "down 50 50, still, up 50 50".</summary>
    public static void Point(this TestHost host, string way, int finger = 1)
    {
        foreach (var step in way.Split(", "))
        {
            if (step.Split(' ') is [var kind, var x, var y])
                host.Send(Enum.Parse<PointerInputKind>(kind, ignoreCase: true), (float.Parse(x), float.Parse(y)), finger);
            host.Frame();
        }
    }

    public static void Tap(this TestHost host, Vector2 at)
    {
        host.Send(PointerInputKind.Down, at);
        host.Frame();
        host.Send(PointerInputKind.Up, at);
        host.Frame();
    }
}
