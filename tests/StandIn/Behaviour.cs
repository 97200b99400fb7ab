using Microsoft.Net.Http.Headers;

namespace StandIn;

/// <summary>How the server treats a path from now on, in place of a good answer at once.</summary>
public sealed class Behaviour
{
    internal int? Status { get; private set; }
    internal string Body { get; private set; } = "";
    internal string? Redirection { get; private set; }
    internal TimeSpan Delay { get; private set; }
    internal Task Release { get; private set; } = Task.CompletedTask;
    internal long? CutAfter { get; private set; }
    internal long? StopAfter { get; private set; }
    internal int? BytesPerSecond { get; private set; }
    internal long? AlteredByte { get; private set; }

    /// <summary>Null sends the whole file.</summary>
    internal Func<RangeHeaderValue, RangeHeaderValue?>? MisreadsRange { get; private set; }

    internal bool ChangesFlow => CutAfter != null || StopAfter != null || BytesPerSecond != null || AlteredByte != null;

    public Behaviour Answers(int status, string body = "")
    {
        (Status, Body) = (status, body);
        return this;
    }

    /// <summary>A network that wants a password first sends its own page for every address.</summary>
    public Behaviour AnswersAsHotel() => Answers(200, "<!DOCTYPE html><title>Welcome</title><p>Please enter your room number.");

    /// <summary>Sends the caller there, with the same question.</summary>
    public Behaviour LeadsTo(string address)
    {
        Redirection = address;
        return this;
    }

    /// <summary>Before the answer begins.</summary>
    public Behaviour Waits(double seconds)
    {
        Delay = TimeSpan.FromSeconds(seconds);
        return this;
    }

    /// <summary>Before the answer begins, for tests that must not depend on how fast they run.</summary>
    public Behaviour WaitsFor(Task release)
    {
        Release = release;
        return this;
    }

    /// <summary>Takes the question, and says nothing until the caller gives up.</summary>
    public Behaviour NeverAnswers()
    {
        Delay = Timeout.InfiniteTimeSpan;
        return this;
    }

    /// <summary>The connection ends when this much of an answer was sent.</summary>
    public Behaviour CutsAfter(long bytes)
    {
        CutAfter = bytes;
        return this;
    }

    /// <summary>The connection stays, but nothing more comes.</summary>
    public Behaviour StopsAfter(long bytes)
    {
        StopAfter = bytes;
        return this;
    }

    public Behaviour Sends(int bytesPerSecond)
    {
        BytesPerSecond = bytesPerSecond;
        return this;
    }

    /// <summary>One byte of an answer comes as another.</summary>
    public Behaviour Alters(long position)
    {
        AlteredByte = position;
        return this;
    }

    /// <summary>Sends whole files to those who ask for parts.</summary>
    public Behaviour IgnoresRanges()
    {
        MisreadsRange = _ => null;
        return this;
    }

    /// <summary>Parts of files begin so many bytes behind the one that was asked for, and say so.</summary>
    public Behaviour ShiftsRanges(int bytes)
    {
        MisreadsRange = range => range.Ranges.Single() is var part ? new RangeHeaderValue(part.From + bytes, part.To + bytes) : null;
        return this;
    }

    /// <summary>Forgets all of this.</summary>
    public void AnswersWell()
    {
        Status = null;
        Redirection = null;
        Delay = TimeSpan.Zero;
        Release = Task.CompletedTask;
        CutAfter = null;
        StopAfter = null;
        BytesPerSecond = null;
        AlteredByte = null;
        MisreadsRange = null;
    }
}
