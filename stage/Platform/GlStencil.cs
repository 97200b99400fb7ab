using Silk.NET.OpenGL;

namespace Stage;

/// <summary>Keeps what is masked inside of its masks. Pictures without masks never touch the stencil.</summary>
internal sealed class GlStencil(GL gl)
{
    private const uint AllBits = 255;

    private Stencil _now;
    private int _lastNumber = int.MaxValue;

    public void Use(Stencil next)
    {
        if (next == _now)
            return;
        if (next.Number == 0)
            gl.Disable(EnableCap.StencilTest);
        else if (_now.Number == 0)
            gl.Enable(EnableCap.StencilTest);
        if (next.Writes != _now.Writes)
            SwitchWriting(next.Writes);
        if (next.Number != 0)
        {
            if (next.Number < _lastNumber)
                Clear();
            _lastNumber = next.Number;
            gl.StencilFunc(next.Writes ? StencilFunction.Always : StencilFunction.Equal, next.Number, AllBits);
        }
        _now = next;
    }

    /// <summary>Ends the masks of a camera: the next one has its own.</summary>
    public void End()
    {
        Use(default);
        _lastNumber = int.MaxValue;
    }

    private void SwitchWriting(bool writes)
    {
        gl.ColorMask(!writes, !writes, !writes, !writes);
        // Behind something solid too: what a mask cuts may lie before that.
        var change = writes ? StencilOp.Replace : StencilOp.Keep;
        gl.StencilOp(StencilOp.Keep, change, change);
        // Half clear pixels of a mask take some of the points at which an edge is looked at, which draws it smooth.
        if (writes)
            gl.Enable(EnableCap.SampleAlphaToCoverage);
        else
            gl.Disable(EnableCap.SampleAlphaToCoverage);
    }

    private void Clear()
    {
        gl.Disable(EnableCap.ScissorTest);
        gl.Clear(ClearBufferMask.StencilBufferBit);
        gl.Enable(EnableCap.ScissorTest);
    }
}
