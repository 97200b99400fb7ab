using Stage;

namespace Director.Trials.Flight;

/// <summary>What the camera has left behind comes in again before it, so that the world has no end.</summary>
internal sealed class Endless : Component
{
    internal float _length = 100;

    /// <summary>A little more than the widest view shows at this depth.</summary>
    public static float ViewAt(float depth) => 2.4f * (depth + 14);

    protected internal override void OnLateFrame()
    {
        var rounds = MathF.Round((Transform.Position.X - Camera.Main!.Transform.Position.X) / _length);
        if (rounds != 0)
            Transform.Position -= new Vector3(rounds * _length, 0);
    }
}
