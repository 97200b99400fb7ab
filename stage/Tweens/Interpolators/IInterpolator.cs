namespace Stage;

/// <summary>The arithmetic by which a tween moves one type of value.</summary>
internal interface IInterpolator<T>
{
    static abstract T Way(T start, T end);

    /// <summary>The start and a share of the way, which may be beyond 0..1.</summary>
    static abstract T At(T start, T way, float share);
}
