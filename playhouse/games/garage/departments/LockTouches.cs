namespace Playhouse.Games.Garage;

/// <summary>Keeps fingers from everything while the garage moves on.</summary>
public static class LockTouches
{
    public static void Lock() => Pointers.Enabled = false;

    public static void Unlock() => Pointers.Enabled = true;
}
