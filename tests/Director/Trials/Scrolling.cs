using Stage;

namespace Director.Trials;

/// <summary>Lets the picture of a line run along.</summary>
internal sealed class Scrolling : Component
{
    /// <summary>Pictures a second.</summary>
    internal float _speed = 0.8f;

    private float _offset;

    protected internal override void OnFrame()
    {
        _offset = Calc.Repeat(_offset - _speed * Clock.FrameTime, 1);
        Get<Line>()!.OwnMaterial.SetOffset("_MainTex", (_offset, 0));
    }
}
