namespace Stage;

/// <summary>Which size a <see cref="SizeFitter"/> gives.</summary>
public enum SizeFit
{
    /// <summary>None: the rectangle keeps the one that it has.</summary>
    Free,

    Min,
    Preferred,
}
