namespace Quarn.Core.Web;

/// <summary>Adds to each request what a server asks for.</summary>
public abstract class QuarnWebAuth
{
    public abstract void Apply(WebCall request);
}
