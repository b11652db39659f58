namespace CreativeGames.Games.GiftBouquet;

/// <summary>What is chosen for a bouquet, in the order of the tabs; at last its bearer.</summary>
public enum BouquetMenuPage { VaseColor, PatternColor, Bouquet, Leafs, Decor, Character }
