namespace Stage;

/// <summary>Math helpers: interpolation, clamping, angles, rays. Angles are in degrees.</summary>
public static class Calc
{
    public const float ToRadians = MathF.PI / 180;
    public const float ToDegrees = 180 / MathF.PI;

    public static float Clamp(float value, float min, float max) => value < min ? min : value > max ? max : value;

    public static int Clamp(int value, int min, int max) => value < min ? min : value > max ? max : value;

    /// <summary>Within a rectangle; the depth stays.</summary>
    public static Vector3 Clamp(Vector3 point, Vector2 min, Vector2 max) =>
        new(Clamp(point.X, min.X, max.X), Clamp(point.Y, min.Y, max.Y), point.Z);

    public static float Clamp01(float value) => value < 0 ? 0 : value > 1 ? 1 : value;

    /// <summary>Between two values; the share is held in 0..1.</summary>
    public static float Lerp(float from, float to, float share) => from + (to - from) * Clamp01(share);

    /// <summary>Between two values and beyond them.</summary>
    public static float LerpUnclamped(float from, float to, float share) => from + (to - from) * share;

    public static Vector2 Lerp(Vector2 from, Vector2 to, float share) => from + (to - from) * Clamp01(share);

    public static Vector2 LerpUnclamped(Vector2 from, Vector2 to, float share) => from + (to - from) * share;

    public static Vector3 Lerp(Vector3 from, Vector3 to, float share) => from + (to - from) * Clamp01(share);

    public static Vector3 LerpUnclamped(Vector3 from, Vector3 to, float share) => from + (to - from) * share;

    /// <summary>Eases a share from 0 to 1 in and out: it changes slowly at both ends.</summary>
    public static float SmoothStep(float share) => share * share * (3 - 2 * share);

    /// <summary>The share at which a value lies, held in 0..1; 0 when both ends are equal.</summary>
    public static float InverseLerp(float from, float to, float value) =>
        from == to ? 0 : Clamp01((value - from) / (to - from));

    /// <summary>Between two angles, along the shorter arc.</summary>
    public static float LerpAngle(float from, float to, float share) => from + AngleBetween(from, to) * Clamp01(share);

    /// <summary>The shorter way from one angle to another, in -180..180.</summary>
    public static float AngleBetween(float from, float to)
    {
        var way = Repeat(to - from, 360);
        return way > 180 ? way - 360 : way;
    }

    /// <summary>The angle from one direction to another, positive to the left.</summary>
    public static float SignedAngle(Vector2 from, Vector2 to) =>
        MathF.Atan2(Vector2.Cross(from, to), Vector2.Dot(from, to)) * ToDegrees;

    /// <summary>The same angle in 0..360, without 360 itself.</summary>
    public static float Angle360(float degrees)
    {
        var angle = Repeat(degrees, 360);
        return angle > 359.9999f ? 0 : angle;
    }

    /// <summary>Wraps a value into 0..length, negative ones too.</summary>
    public static float Repeat(float value, float length) => value - MathF.Floor(value / length) * length;

    /// <summary>An index that counts round: -1 is the last one.</summary>
    public static int Wrap(int index, int count) => (index % count + count) % count;

    public static float MoveTowards(float from, float to, float step) =>
        MathF.Abs(to - from) <= step ? to : from + MathF.Sign(to - from) * step;

    public static Vector3 MoveTowards(Vector3 from, Vector3 to, float step)
    {
        var way = to - from;
        var length = way.Length;
        return length <= step || length == 0 ? to : from + way * (step / length);
    }

    /// <summary>The same direction, at most this long.</summary>
    public static Vector2 ClampLength(Vector2 vector, float length) =>
        vector.LengthSquared > length * length ? vector.Normalized * length : vector;

    public static Vector3 ClampLength(Vector3 vector, float length) =>
        vector.LengthSquared > length * length ? vector.Normalized * length : vector;

    /// <summary>Approaches a value as a critically damped spring does; call it once a frame.</summary>
    /// <param name="time">About how many seconds the way takes.</param>
    public static float Damp(float from, float to, ref float speed, float time, float frameTime)
    {
        time = MathF.Max(0.0001f, time);
        var omega = 2 / time;
        var x = omega * frameTime;
        var decay = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
        var change = from - to;
        var temp = (speed + omega * change) * frameTime;
        speed = (speed - omega * temp) * decay;
        var result = to + (change + temp) * decay;
        // However fast it was, it doesn't swing beyond.
        if ((from < to) == (result <= to))
            return result;
        speed = 0;
        return to;
    }

    public static Vector3 Damp(Vector3 from, Vector3 to, ref Vector3 speed, float time, float frameTime) => new(
        Damp(from.X, to.X, ref speed.X, time, frameTime),
        Damp(from.Y, to.Y, ref speed.Y, time, frameTime),
        Damp(from.Z, to.Z, ref speed.Z, time, frameTime));

    /// <summary>How far along a ray the plane through <paramref name="point"/> lies; false when it is missed or behind.</summary>
    public static bool RayHitsPlane(Vector3 origin, Vector3 direction, Vector3 point, Vector3 normal, out float distance)
    {
        distance = 0;
        var along = Vector3.Dot(direction, normal);
        if (MathF.Abs(along) < 1e-6f)
            return false;
        distance = Vector3.Dot(point - origin, normal) / along;
        return distance >= 0;
    }

    /// <summary>Both sides count. <paramref name="u"/> and <paramref name="v"/> are the shares of b and c at the hit.</summary>
    public static bool RayHitsTriangle(
        Vector3 origin, Vector3 direction, Vector3 a, Vector3 b, Vector3 c, out float distance, out float u, out float v)
    {
        distance = u = v = 0;
        Vector3 ab = b - a, ac = c - a;
        var p = Vector3.Cross(direction, ac);
        var det = Vector3.Dot(ab, p);
        if (MathF.Abs(det) < 1e-9f)
            return false;
        var t = origin - a;
        u = Vector3.Dot(t, p) / det;
        var q = Vector3.Cross(t, ab);
        v = Vector3.Dot(direction, q) / det;
        distance = Vector3.Dot(ac, q) / det;
        return u >= 0 && v >= 0 && u + v <= 1 && distance >= 0;
    }
}
