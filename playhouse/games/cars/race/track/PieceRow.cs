namespace Playhouse.Games.Cars;

/// <summary>Pieces of equal length, end to end. Only the two at the seam that is nearest to a place are switched on.</summary>
/// <param name="start">The x at which the first piece begins.</param>
internal sealed class PieceRow(SceneObject[] pieces, float start, float length)
{
    private int? _first;

    public void Follow(float x)
    {
        var first = Calc.Clamp((int)MathF.Floor((x - start) / length - 0.5f), 0, Math.Max(0, pieces.Length - 2));
        if (first == _first)
            return;
        _first = first;
        for (var i = 0; i < pieces.Length; i++)
            Switch(pieces[i], isOn: i == first || i == first + 1);
    }

    private static void Switch(SceneObject piece, bool isOn)
    {
        if (piece.Active && !isOn)
            piece.Get<TrackPiece>()?.CallOnDisabledScene();
        piece.Active = isOn;
    }
}
