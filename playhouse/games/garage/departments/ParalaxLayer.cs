namespace Playhouse.Games.Garage;

/// <summary>Something that moves with the departments while the vehicle stays.</summary>
/// <param name="step">How far it moves from one department to the next, in units, or in widths of the texture that scrolls.</param>
internal sealed record ParalaxLayer(SceneObject layer, ParalaxMethod paralaxMethod, float step)
{
    /// <param name="steps">1 to the next department, -1 to the previous one.</param>
    public Tween Move(int steps, float seconds)
    {
        if (paralaxMethod == ParalaxMethod.XPosition)
            return layer.Transform.MoveXTo(layer.Transform.Position.X - steps * step, seconds).Ease(Ease.Linear);
        var material = layer.Get<Renderer>()!.OwnMaterial;
        return material.OffsetTo("_MainTex", (material.GetOffset("_MainTex").X + steps * step, 0), seconds).Ease(Ease.Linear);
    }
}
