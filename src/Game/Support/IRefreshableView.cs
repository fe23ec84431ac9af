namespace Movra.Game.View;

/// <summary>Something that has to look again at what it shows.</summary>
public interface IRefreshableView
{
    void Refresh(bool animated);
}
