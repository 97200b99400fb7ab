/*
 * Passes an answer's body on to the real stream in pieces, and applies what Behaviour says on the
 * way. WriteAsync limits each piece, lets Alter change a byte, flushes, counts the bytes in _sent
 * and then has Wait hold the pace. Once a limit is reached and more bytes are waiting, End takes
 * over and doesn't return normally. Positions and limits count the bytes of this body, without
 * headers, even when it is only part of a file.
 */
using System.Diagnostics;
using Microsoft.AspNetCore.Http;

namespace StandIn;

/// <summary>Carries an answer more slowly than the machine could, or not to its end.</summary>
internal sealed class FlowStream(HttpContext context, Stream target, Behaviour behaviour) : Stream
{
    private const int Piece = 1 << 14;

    private readonly long _start = Stopwatch.GetTimestamp();
    private long _sent;

    public override bool CanRead => false;
    public override bool CanSeek => false;
    public override bool CanWrite => true;
    public override long Length => throw new NotSupportedException();
    public override long Position { get => _sent; set => throw new NotSupportedException(); }

    public override async ValueTask WriteAsync(ReadOnlyMemory<byte> bytes, CancellationToken token = default)
    {
        while (bytes.Length > 0)
        {
            var end = Math.Min(behaviour.CutAfter ?? long.MaxValue, behaviour.StopAfter ?? long.MaxValue);
            // With CutAfter at 20,000 a long answer goes out as 16,384 and then 3,616 bytes; the
            // next count is 0.
            var count = (int)Math.Min(Math.Min(Piece, bytes.Length), Math.Max(0, end - _sent));
            // End leaves by an exception, so an empty piece is never written and the loop can't
            // spin.
            if (count == 0)
                await End(token);
            await target.WriteAsync(Alter(bytes[..count]), token);
            // Without this, bytes could linger in a buffer and the pace or the cut would not show.
            await target.FlushAsync(token);
            _sent += count;
            bytes = bytes[count..];
            if (behaviour.BytesPerSecond is { } speed)
                await Wait(speed, token);
        }
    }

    public override Task WriteAsync(byte[] buffer, int offset, int count, CancellationToken token) =>
        WriteAsync(buffer.AsMemory(offset, count), token).AsTask();

    public override Task FlushAsync(CancellationToken token) => target.FlushAsync(token);
    public override void Flush() => throw new NotSupportedException();
    public override void Write(byte[] buffer, int offset, int count) => throw new NotSupportedException();
    public override int Read(byte[] buffer, int offset, int count) => throw new NotSupportedException();
    public override long Seek(long offset, SeekOrigin origin) => throw new NotSupportedException();
    public override void SetLength(long value) => throw new NotSupportedException();

    /// <summary>
    /// Compares with _sent before it grows, so it must run before the piece is counted. It copies
    /// because the buffer belongs to the writer.
    /// </summary>
    private ReadOnlyMemory<byte> Alter(ReadOnlyMemory<byte> piece)
    {
        if (behaviour.AlteredByte is not { } position || position < _sent || position >= _sent + piece.Length)
            return piece;
        var altered = piece.ToArray();
        altered[position - _sent] ^= 0xFF;
        return altered;
    }

    /// <summary>Until so much may have been sent.</summary>
    private async Task Wait(int bytesPerSecond, CancellationToken token)
    {
        // Measured from the start, so delays don't add up: 32,768 bytes at 16,384 a second are due
        // after 2 seconds, and after 1.5 it waits 0.5.
        var early = TimeSpan.FromSeconds((double)_sent / bytesPerSecond) - Stopwatch.GetElapsedTime(_start);
        if (early > TimeSpan.Zero)
            await Task.Delay(early, token);
    }

    private async Task End(CancellationToken token)
    {
        if (behaviour.CutAfter is { } cut && _sent >= cut)
        {
            // What was sent must arrive first.
            await Task.Delay(50, token);
            context.Abort();
        }
        // Abort cancels this wait at once; a stopped answer stays here until the caller hangs up.
        await Task.Delay(Timeout.Infinite, context.RequestAborted);
    }
}
